// install.mjs PROJECT TARGET: writes the icons that assets/icons.json lists and the fonts into TARGET.
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

const [project, target] = process.argv.slice(2);
const modules = path.join(project, 'node_modules');
const readJson = (file) => JSON.parse(fs.readFileSync(file, 'utf8'));

function fail(message) {
    console.error(`error: ${message}`);
    process.exit(1);
}

function packagesAreCurrent() {
    const installed = path.join(modules, '.package-lock.json');
    if (!fs.existsSync(installed)) return false;
    const have = readJson(installed).packages;
    return Object.entries(readJson(path.join(project, 'package-lock.json')).packages)
        .every(([name, wanted]) => name === '' || have[name]?.version === wanted.version);
}

function installPackages() {
    if (packagesAreCurrent()) return;
    try {
        execFileSync('npm', ['ci', '--ignore-scripts', '--no-audit', '--no-fund'],
            { cwd: project, stdio: ['ignore', 'ignore', 'inherit'] });
    } catch {
        fail('the icon and font packages could not be installed with npm; is there a network?');
    }
}

function writeIcons() {
    const set = readJson(path.join(modules, '@iconify-json/fluent-emoji-flat/icons.json'));
    const folder = path.join(target, 'icons');
    fs.rmSync(folder, { recursive: true, force: true });
    fs.mkdirSync(folder, { recursive: true });
    for (const [name, source] of Object.entries(readJson(path.join(project, 'assets/icons.json')))) {
        const icon = set.icons[set.aliases?.[source]?.parent ?? source];
        if (!icon) fail(`assets/icons.json: "${name}" asks for the unknown icon "${source}"`);
        const [width, height] = [icon.width ?? set.width, icon.height ?? set.height];
        // Drawn at 8 times its size, so that programs that take the stated size get a sharp picture.
        fs.writeFileSync(path.join(folder, `${name}.svg`),
            `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 8}" height="${height * 8}" ` +
            `viewBox="0 0 ${width} ${height}">${icon.body}</svg>\n`);
    }
}

function copyFonts() {
    const folder = path.join(target, 'fonts');
    const baloo = path.join(modules, '@expo-google-fonts/baloo-2');
    const fallback = '/usr/share/fonts-droid-fallback/truetype/DroidSansFallback.ttf';
    if (!fs.existsSync(fallback)) fail('the font package fonts-droid-fallback is missing; ./play and ./test install it');
    fs.mkdirSync(folder, { recursive: true });
    for (const weight of ['500Medium', '600SemiBold', '700Bold', '800ExtraBold'])
        fs.copyFileSync(path.join(baloo, weight, `Baloo2_${weight}.ttf`),
            path.join(folder, `Baloo2-${weight.slice(3)}.ttf`));
    fs.copyFileSync(fallback, path.join(folder, 'DroidSansFallback.ttf'));
    fs.copyFileSync(path.join(baloo, 'LICENSE_FONT'), path.join(folder, 'Baloo2-LICENSE.txt'));
    fs.copyFileSync('/usr/share/common-licenses/Apache-2.0', path.join(folder, 'DroidSansFallback-LICENSE.txt'));
}

installPackages();
writeIcons();
copyFonts();
