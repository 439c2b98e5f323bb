/*
 * Lints one-line snippets as if they stood in files of src/app, and checks that the rule for the
 * layers reports the forbidden imports and no others. Each case names the file, the code and
 * whether it is allowed.
 */
import { ESLint } from 'eslint';
import { expect, test } from './app.ts';

const ALERTS = 'services/utils/dialogs/alert.service.ts';

/**
 * The way of importing matters as well as the target: the input modal may be loaded with import(),
 * but not with a static import.
 */
const CASES: readonly (readonly [file: string, code: string, isAllowed: boolean])[] = [
  [ALERTS, `import '../language/texts';`, true],
  [ALERTS, `import '../navigation/banner.service';`, false],
  [ALERTS, `void import('../navigation/banner.service');`, false],
  [ALERTS, `void import('../navigation/' + name + '.ts');`, false],
  [ALERTS, `export * from '../../api/user.service';`, false],
  [ALERTS, `export type Users = import('../../api/user.service').UserService;`, false],
  [ALERTS, `void import('../../../components/dialogs/input-modal/input-modal.component');`, true],
  [ALERTS, `import '../../../components/dialogs/input-modal/input-modal.component';`, false],
  [ALERTS, `void import('../../../components/page/logo/logo.component');`, false],
  ['native/on-phone.ts', `import './start/versions';`, false],
  ['pages/tabs/tabs.page.ts', `void import('../home/search/search.page');`, false],
  ['pages/tabs/tabs.page.ts', `import '../../app.routes';`, false],
  ['pages/home/home.routes.ts', `import '../zelmar/zelmar.routes';`, true],
];

test('the lint fails an import against the order of the layers', async () => {
  const eslint = new ESLint({
    // With other rules filtered out, a forbidden snippet must give exactly one message. A syntax
    // error would fail either kind of case, as its ruleId is null.
    ruleFilter: ({ ruleId }) => ruleId === 'stayvane/layers',
    overrideConfig: { languageOptions: { parserOptions: { projectService: false } } },
  });
  for (const [file, code, isAllowed] of CASES) {
    const [result] = await eslint.lintText(code, { filePath: `src/app/${file}` });
    expect(
      result?.messages.map(({ ruleId }) => ruleId),
      `${code} in ${file}`,
    ).toEqual(isAllowed ? [] : ['stayvane/layers']);
  }
});
