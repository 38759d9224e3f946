/*
 * Covers what a shopper does with an account: completing missing data, changing the password,
 * asking for deletion and sending a job application. Each test starts from a fresh visit as an
 * account whose state suits the case. Most outcomes are read from the page; the application is
 * also checked in the sandbox's log, which shows what was sent.
 */
import { openFromMenu } from './account';
import { button, field } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test('the club asks for missing data until the profile has it', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'katia@example.com' });
  await button(page, 'Atualizar').click();
  await expect(page.getByText('Selecione uma opção para avançar.')).toBeVisible();
  // Closing the form without saving doesn't settle the request for data, so the button to update
  // has to be there again.
  await button(page, 'Voltar').click();
  await button(page, 'Atualizar').click();

  await field(page, 'Data de nascimento').fill('04111990');
  await page.getByRole('radio', { name: 'Feminino' }).click();
  await page.getByTestId('phoneNumberInput').fill('19988887777');
  // This address belongs to another account. The refusal must also block saving, until a free
  // address replaces it.
  await field(page, 'E-mail').fill('ana@example.com');
  await expect(page.getByText('Este e-mail já está sendo utilizado.')).toBeVisible();
  await expect(button(page, 'Salvar meus dados')).toBeDisabled();
  await field(page, 'E-mail').fill('katia.lacerda@example.com');
  await button(page, 'Salvar meus dados').click();

  await expect(page.getByText('Dados salvos com sucesso')).toBeVisible();
  await expect(page).toHaveURL('/club_home');
  // With the data complete, the sheet that asked for it must not come back on the club's home.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

// Both accounts get a sheet on arrival, for different reasons, and it must behave the same. The
// const assertion keeps each pair a tuple of literal types instead of a plain array of strings.
for (const [as, title] of [
  ['katia@example.com', 'Atualizar seu cadastro'],
  ['carla@example.com', 'ATIVAR CADASTRO'],
] as const) {
  test(`the rest of the app stays usable while "${title}" is open`, async ({ page, sandbox }) => {
    await visit(page, sandbox, { side: 'in_place', as });
    const sheet = page.getByRole('dialog', { name: title });
    await expect(sheet).toBeVisible();
    // Starting from the main region, a single Tab must reach the sheet, so keyboard users find it
    // without crossing the page first.
    await page.getByRole('main').focus();
    await page.keyboard.press('Tab');
    await expect(sheet.getByRole('button').first()).toBeFocused();

    await page.getByRole('tab', { name: 'Loja online' }).click();
    await expect(page).toHaveURL('/home');
    await page.getByRole('tab', { name: 'Clube' }).click();
    // Leaving the club and returning must bring the sheet back: visiting the shop doesn't count as
    // dismissing it.
    await expect(sheet).toBeVisible();
    await page.getByRole('tab', { name: 'Mais' }).click();
    await button(page, 'Sair').click();
    await button(page, 'Confirmar').click();
    // The sheet belongs to the logged-in shopper, so it has to go with the logout.
    await expect(sheet).toHaveCount(0);
    await expect(page.getByRole('button', { name: /^Sua loja/ })).toBeVisible();
  });
}

test('a shopper changes the password, and then requests the deletion of their data', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'bruno@example.com' });
  await openFromMenu(page, 'Configurações');
  await page.getByRole('button', { name: /senha/i }).click();
  // One character short of the real password, so the first attempt is refused. Only this field is
  // filled again afterwards, which means that the form must keep the new password and its
  // confirmation.
  await field(page, 'Senha atual').fill('sandbox12');
  await field(page, 'Nova senha').fill('outra-senha');
  await field(page, 'Confirme a senha').fill('outra-senha');
  await button(page, 'Redefinir senha').click();
  await expect(page.getByText('Senha atual incorreta.')).toBeVisible();
  await field(page, 'Senha atual').fill('sandbox123');
  await button(page, 'Redefinir senha').click();
  await expect(page).toHaveURL('/config');

  await page.getByRole('button', { name: /dados/i }).click();
  await button(page, 'Solicitar exclusão de dados').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText(/deverá responder à sua solicitação/)).toBeVisible();
  await page.getByTestId('confirm').getByText('Fechar').click();
  await expect(page).toHaveURL('/club_home');
  await openFromMenu(page, 'Configurações');
  // The request for deletion also ends the session.
  await expect(page.getByText('VOCÊ ESTÁ DESLOGADO')).toBeVisible();
});

test("the browser's Back loses neither the response to a deletion request nor the logout", async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place', as: 'bruno@example.com' });
  await openFromMenu(page, 'Configurações');
  await page.getByRole('button', { name: /dados/i }).click();
  // The delay of 1.5 seconds keeps the request pending while Back is pressed below. It's planned
  // just before the request that it should affect.
  sandbox.plan({ operation: 'CreateConsumerDeleteRequest', outcome: 'delay', ms: 1500 });
  await button(page, 'Solicitar exclusão de dados').click();
  await button(page, 'Confirmar').click();
  // This Back comes while the response is still outstanding, and the message must appear all the
  // same. The next one must end on the club's home, logged out.
  await page.goBack();
  await expect(page.getByText(/deverá responder à sua solicitação/)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
  await expect(button(page, 'Entre ou cadastre-se')).toBeVisible();
});

test('a job application needs a file', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'bruno@example.com' });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_work_us').click();
  // The spaces around the subject are deliberate: the request checked at the end must contain it
  // without them.
  await page.getByTestId('workUsSubjectInput').fill(' Vaga de padeiro ');
  await page.getByTestId('workUsMessageInput').fill('Segue o meu currículo.');
  await expect(page.getByTestId('workUsSubmitButton')).toBeDisabled();

  // The wait starts before the click, since an event fired earlier than the listener would be
  // missed. It isn't awaited here, because the chooser only opens with the click.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /PDF/i }).click();
  await (await chooser).setFiles({ name: 'cv.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.7 ') });
  await page.getByTestId('workUsSubmitButton').click();
  await expect(page.getByText('Mensagem enviada com sucesso!')).toBeVisible();
  // Only the listed variables are compared, so others may be present.
  expect(sandbox.log().find(({ operation }) => operation === 'SendEmailToTheCompany')?.variables).toMatchObject({
    subject: 'Vaga de padeiro',
    fileName: 'cv.pdf',
    typeMessage: 'WORK_WITH_US',
  });
});
