/** Checks who imports whom, and that it is there: `npm run imports`. The rules are the lists below. */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { parseSync } from 'oxc-parser';
import { standInFor } from '../config/standIns.js';

/** A folder of src imports only what stands after it. */
const layers = [
  'app',
  'navigation',
  'screens',
  'features',
  'components',
  'api',
  'store',
  'utils',
  'tables',
  'assets',
  'platform',
  'theme',
  'i18n',
  'settings',
];

/** Imports nothing of ours, so that any code can navigate. */
const openToAll = 'src/navigation/navigationRef';

const drawing = ['app', 'navigation', 'screens', 'features', 'components', 'assets'];
/** Where packages are at home. One that isn't listed belongs to a vendor, and is imported only in src/platform. */
const homes: [string[], string[]][] = [
  [['react', 'react-native', 'bignumber.js', 'dayjs'], layers],
  [['react-native-safe-area-context'], [...drawing, 'theme']],
  [['react-native-svg', 'expo-linear-gradient', 'lucide-react-native'], drawing],
  [['react-native-gesture-handler', '@shopify/flash-list'], drawing],
  [['react-native-qrcode-svg', 'jsbarcode', 'emojibase-data', 'country-flag-icons'], drawing],
  [['echarts', '@wuba/react-native-echarts'], drawing],
  [['@react-navigation/native', '@react-navigation/native-stack', '@react-navigation/bottom-tabs'], drawing],
  [['react-redux'], ['app', 'screens', 'features', 'components', 'api', 'store']],
  [['redux'], ['store']],
  [['mqtt'], ['api']],
  [['htmlparser2'], ['screens']],
];

/** What scripts draw from. */
const sources = /^src\/assets\/\w+\/source\//;

interface Import {
  asked: string;
  names: (string | null | undefined)[];
  /** Those that are no types. */
  values: string[];
  line: number;
  /** Evaluated as soon as the file is: no type, and no import(). */
  atOnce: boolean;
}

/** A default export has no name of its own, and all together neither. */
const nameOf = ({ kind, name }: { kind: string; name?: string | null }) =>
  name ?? (kind === 'Default' ? 'default' : '*');

function importsOf(file: string): Import[] {
  const code = readFileSync(file, 'utf8');
  const { module } = parseSync(file, code);
  const line = (start: number) => code.slice(0, start).split('\n').length;
  return [
    ...module.staticImports.map(({ start, moduleRequest, entries }) => ({
      asked: moduleRequest.value,
      names: entries.map(({ importName }) => importName.name),
      values: entries.filter(({ isType }) => !isType).map(({ importName }) => nameOf(importName)),
      line: line(start),
      atOnce: entries.length === 0 || entries.some((entry) => !entry.isType),
    })),
    ...module.staticExports.flatMap(({ start, entries }) =>
      entries.flatMap(({ moduleRequest, isType, importName }) =>
        moduleRequest
          ? [
              {
                asked: moduleRequest.value,
                names: [],
                values: isType ? [] : [nameOf(importName)],
                line: line(start),
                atOnce: !isType,
              },
            ]
          : [],
      ),
    ),
    ...module.dynamicImports.map(({ start, moduleRequest }) => ({
      asked: code.slice(moduleRequest.start + 1, moduleRequest.end - 1),
      names: [],
      values: [],
      line: line(start),
      atOnce: false,
    })),
  ];
}

const endings = ['', '.ts', '.tsx', '.native.ts', '.native.tsx', '/index.ts', '/index.tsx', '/index.native.ts'];
const isFile = (name: string) => existsSync(name) && statSync(name).isFile();
/** A module has one file for phones and one for browsers where they differ. */
const filesOf = (target: string) => endings.map((ending) => target + ending).filter(isFile);

/** The plain kit draws what it is given. It takes only types of what the servers offer, and routes from its callers. */
function faultOfKit(file: string, to: string, { names, atOnce }: Import): string | undefined {
  if (!file.startsWith('src/components/') || !atOnce) return undefined;
  if (to.startsWith('src/api')) return 'the kit asks no server: a piece that does stands in src/features';
  if (names.includes('NavigationEnumTypes') && !file.startsWith('src/components/pages/screen/'))
    return 'the kit knows no route: a piece that does stands in src/features';
  return undefined;
}

/** Address, question and what is to be asked anew after a change stand together, in a service. */
const faultOfScreen = (file: string, { names }: Import) =>
  file.startsWith('src/screens/') && names.some((name) => /^fetchTool/.test(name ?? ''))
    ? 'screens ask by the services of src/api'
    : undefined;

/** What browsers are given instead of some packages is small: it has to have what is asked for. */
function faultOfStandIn(file: string, { asked, values }: Import): string | undefined {
  const standIn = /\.native\.tsx?$/.test(file) ? undefined : standInFor(asked, path.resolve(file), 'web');
  if (!standIn) return undefined;
  const { staticExports } = parseSync(standIn, readFileSync(standIn, 'utf8')).module;
  const given = staticExports.flatMap(({ entries }) => entries.map(({ exportName }) => nameOf(exportName)));
  const missing = values.filter((name) => !given.includes(name));
  return missing.length
    ? `browsers take ${path.relative('.', standIn)} instead, which has no ${missing.join(', ')}`
    : undefined;
}

const layerOf = (file: string) => layers.indexOf(file.split('/')[1] ?? '');
const areaOf = (file: string) => /^src\/screens\/([^/]+)/.exec(file)?.[1];

/** What is wrong with an import, in words. */
function fault(file: string, one: Import): string | undefined {
  const { asked } = one;
  const from = layers[layerOf(file)] ?? '';
  if (!asked.startsWith('.')) {
    const name = asked.split('/', asked.startsWith('@') ? 2 : 1).join('/');
    const home = homes.find(([packages]) => packages.includes(name))?.[1] ?? [];
    if (from === 'platform' || home.includes(from)) return faultOfStandIn(file, one);
    return home.length
      ? `${name} is used only in ${home.join(', ')}`
      : `${name} is a vendor's package: wrap it in a folder of src/platform`;
  }
  const target = path.join(path.dirname(file), asked);
  if (target === openToAll) return undefined;
  if (!target.startsWith('src/')) return 'the application ships nothing from outside src';
  if (sources.test(target)) return 'scripts make pictures and animations from it, the application takes those';
  const to = layerOf(target);
  if (to < layerOf(file)) return `${from} stands below ${layers[to]}`;
  const ofDistrict = faultOfKit(file, target, one) ?? faultOfScreen(file, one);
  if (ofDistrict) return ofDistrict;
  const area = areaOf(target);
  if (!area || area === areaOf(file)) return undefined;
  if (areaOf(file)) return 'an area never imports another: share the piece in features, components, api or utils';
  // The gallery shows pieces one by one.
  if (target !== `src/screens/${area}/routes` && !file.startsWith('src/app/gallery/'))
    return `the door of ${area} is its routes.ts`;
  return undefined;
}

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((name) => `src/${name.replaceAll('\\', '/')}`)
  .filter((name) => /\.tsx?$/.test(name) && !/(\.(test|d)|\/forTests)\.tsx?$/.test(name) && !sources.test(name));
const faults: string[] = [];
const needs = new Map<string, string[]>();

for (const file of files) {
  const imports = importsOf(file);
  for (const one of imports) {
    const found = fault(file, one);
    if (found) faults.push(`${file}:${one.line} imports ${one.asked}: ${found}.`);
  }
  const near = imports.filter(({ asked, atOnce }) => atOnce && asked.startsWith('.'));
  needs.set(
    file,
    near.flatMap(({ asked }) => filesOf(path.join(path.dirname(file), asked))),
  );
}

const done = new Set<string>();
function walk(file: string, way: string[]) {
  const start = way.indexOf(file);
  if (start >= 0) {
    faults.push(`${[...way.slice(start), file].join(' -> ')}: a circle.`);
    return;
  }
  if (done.has(file)) return;
  for (const next of needs.get(file) ?? []) walk(next, [...way, file]);
  done.add(file);
}
for (const file of files) walk(file, []);

if (faults.length) {
  console.error([...new Set(faults)].join('\n'));
  process.exitCode = 1;
} else console.log(`${files.length} files import only what stands below them.`);
