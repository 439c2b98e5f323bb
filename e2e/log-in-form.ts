import { expect, type Page } from '@playwright/test';

export const ada = { 'E-mail address': 'ada@marlow.example', Password: 'seabreeze' };

export const fill = async (page: Page, texts: Readonly<Record<string, string>>): Promise<void> => {
  for (const [label, text] of Object.entries(texts)) await page.getByLabel(label, { exact: true }).fill(text);
};

/** Ticks the consents that the property asks for, and submits the login form. */
export const submitLogIn = async (page: Page): Promise<void> => {
  const form = page.locator('app-log-in form');
  const submit = form.getByRole('button', { name: 'Log in', exact: true });
  // The consents come with the texts.
  await expect(async () => {
    for (const box of await form.locator('app-consent').getByRole('checkbox').all()) if (!(await box.isChecked())) await box.press('Space');
    await expect(submit).toBeEnabled({ timeout: 1000 });
  }).toPass();
  await submit.click();
};
