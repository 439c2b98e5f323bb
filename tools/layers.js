import { dirname, relative, resolve, sep } from 'node:path';

const APP = resolve(import.meta.dirname, '../src/app');

const utils = (...topics) => topics.map((topic) => [`services/utils/${topic}`]);

/** The folders of src/app, lowest layer first. A file may import from its own layer and from those before it. */
const LAYERS = [
  ['../environments', '../i18n', 'constants', 'models', 'configurations', 'validators', 'native'],
  ...utils('session', 'backend', 'language', 'format', 'device', 'routing', 'view', 'dialogs', 'page-tree'),
  ['services/data'],
  ['services/api'],
  ['services/auth'],
  ...utils('forms', 'account', 'outside', 'navigation', 'push'),
  ['interceptors', 'native/start'],
  ['components'],
  ['pages'],
];

/** Folders that a service may lazy-load with `import()` although they are in a higher layer. */
const DIALOGS = ['components/dialogs', 'pages/banner'];

/** The root component, its configuration and the top-level routes lie above everything. */
const SHELL = { folder: 'the app shell', rank: LAYERS.length };

const inApp = (file) => relative(APP, file).split(sep).join('/');
const isIn = (path, folder) => `${path}/`.startsWith(`${folder}/`);

/** The longest match wins, so that native/start is not taken for native. */
const FOLDERS = LAYERS.flatMap((folders, rank) => folders.map((folder) => ({ folder, rank }))).sort(
  (a, b) => b.folder.length - a.folder.length,
);

const layerOf = (path) => FOLDERS.find(({ folder }) => isIn(path, folder)) ?? (path.includes('/') ? undefined : SHELL);
const featureOf = (path) => (isIn(path, 'pages') ? path.split('/')[1] : undefined);

/** A specifier, or its start if the rest is computed. */
const fixedStart = (node) => (node.type === 'BinaryExpression' ? fixedStart(node.left) : (node.value ?? node.quasis?.[0].value.cooked));

/** An ESLint rule that keeps imports running one way: static ones, re-exports, `import()` and import types. */
export const layers = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      upwards: '{{from}} may not import from {{to}}: see the layers in docs/architecture.md.',
      sideways: 'pages/{{from}} may not import from pages/{{to}}: move what both use to components or services.',
      unplaced: 'This folder belongs to no layer: move the file, or add the folder to tools/layers.js.',
    },
  },
  create(context) {
    const file = inApp(context.filename);
    const from = layerOf(file);
    if (!from) return { Program: (node) => context.report({ node, messageId: 'unplaced' }) };

    const check = ({ type, source }) => {
      const specifier = source && fixedStart(source);
      if (!specifier?.startsWith('.')) return;
      const target = inApp(resolve(dirname(context.filename), specifier));
      const to = layerOf(target) ?? { folder: target, rank: Infinity };
      if (type === 'ImportExpression' && isIn(file, 'services') && DIALOGS.some((folder) => isIn(target, folder))) return;

      const features = { from: featureOf(file), to: featureOf(target) };
      if (to.rank > from.rank) context.report({ node: source, messageId: 'upwards', data: { from: from.folder, to: to.folder } });
      else if (features.from && features.to && features.from !== features.to && !file.endsWith('.routes.ts')) {
        context.report({ node: source, messageId: 'sideways', data: features });
      }
    };

    return { 'ImportDeclaration, ImportExpression, ExportAllDeclaration, ExportNamedDeclaration, TSImportType': check };
  },
};
