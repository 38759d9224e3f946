/*
 * Drives a shopper's address book in a browser against the sandbox: adding, editing, choosing the
 * main address, deleting, correcting the pin on a map, and the limit of ten. `openAddressBook`
 * signs in and takes the way through the menu. Results are checked on the screen and, where it
 * doesn't show them, as with a city's id or the coordinates, in the requests that
 * `createdAddresses` finds in the sandbox's log. The expected position comes from the sandbox's
 * own `pointOf`, so no coordinates are written down here.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/sandbox';
import { distance } from '../sandbox/rules/places';
import { pointOf } from '../sandbox/data/postalCodes';
import { button, field, typeAddress } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

async function openAddressBook(page: Page, sandbox: Sandbox, as = 'ana@example.com') {
  await visit(page, sandbox, { side: 'in_place', as });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_my_addresses').click();
}

/**
 * Reads the log at the moment of the call, so call it after the page has shown the saved address.
 * The empty array drops other operations, and the log's order is kept.
 */
const createdAddresses = (sandbox: Sandbox) =>
  sandbox.log().flatMap(({ operation, variables }) => (operation === 'CreateAddress' ? [variables.data as any] : []));

test('an address is added, made the main one and edited, and another is deleted', async ({ page, sandbox }) => {
  await openAddressBook(page, sandbox);
  await button(page, 'Cadastrar um novo endereço').click();
  await expect(page.getByRole('heading', { name: 'Meu endereço' })).toBeVisible();
  await typeAddress(page, '13570010', '12');
  await button(page, 'Outro tipo de endereço').click();
  await button(page, 'Salvar o endereço').click();

  // Pressing an address makes it the main one. The name ends in the type that was chosen in the
  // form.
  await button(page, 'Rua das Palmeiras, 12, Centro Outro').click();
  await expect(page.getByRole('status')).toContainText('O endereço principal foi alterado com sucesso');
  await expect(page.getByRole('radio', { name: /Palmeiras/ })).toBeChecked();

  await button(page, /^Gerenciar endereço: Rua das Palmeiras/).click();
  // The main address can't be deleted, which is why another one is deleted below.
  await expect(button(page, 'Excluir')).toBeDisabled();
  await button(page, 'Editar').click();
  await field(page, 'Número').fill('14');
  await button(page, 'Salvar o endereço').click();
  await expect(page.getByText('Rua das Palmeiras, 14, Centro')).toBeVisible();

  await button(page, /^Gerenciar endereço: Avenida Beira-Rio/).click();
  await button(page, 'Excluir').click();
  await expect(page.getByRole('status')).toContainText('O endereço foi excluído com sucesso');
  // One address was added and one deleted, so the count is back at the two that Ana began with.
  await expect(page.getByRole('radio')).toHaveCount(2);
});

test('with an unknown postal code, the shopper selects state and city', async ({ page, sandbox }) => {
  await openAddressBook(page, sandbox);
  await button(page, 'Cadastrar um novo endereço').click();
  await field(page, 'CEP').fill('99999999');
  const city = page.getByRole('combobox', { name: 'Cidade' });
  await expect(city).toBeDisabled();
  await page.getByRole('combobox', { name: 'Estado' }).selectOption('MG');
  // One entry that is no city, and the 853 municipalities of Minas Gerais. This also waits for the
  // list to load before a city is selected.
  await expect(city.getByRole('option')).toHaveCount(1 + 853);
  await city.selectOption('Itajubá');
  await field(page, 'Bairro').fill('Centro');
  await field(page, 'Rua ou avenida').fill('Rua Nova');
  await field(page, 'Número').fill('1');
  await button(page, 'Salvar o endereço').click();

  await expect(page.getByText('Rua Nova, 1, Centro')).toBeVisible();
  // Only the city's name was selected, so this shows that the right id went with it. The array
  // must match in length too: one request, not two.
  expect(createdAddresses(sandbox)).toMatchObject([{ cityId: '3132404', cityName: 'Itajubá', federativeUnit: 'MG' }]);
});

test.describe('with reduced motion', () => {
  test.use({ contextOptions: { reducedMotion: 'reduce' } });

  test('the map moves under its pin, and a pin more than 2000 m away is refused', async ({ page, sandbox }) => {
    // Set before the visit, so that the app finds the setting when it loads.
    sandbox.do({ action: 'changeCompany', patch: { filterByGeoLocalization: true } });
    await openAddressBook(page, sandbox);
    await button(page, 'Cadastrar um novo endereço').click();
    await typeAddress(page, '13570010', '12');
    await button(page, 'Salvar o endereço').click();
    await expect(button(page, 'Aproximar')).toBeVisible();

    const drag = async (pixels: number) => {
      await page.mouse.move(195, 200);
      await page.mouse.down();
      await page.mouse.move(195, 200 + pixels, { steps: 5 });
      await page.mouse.up();
    };
    // A pixel is about two metres.
    for (let drags = 0; drags < 4; drags++) await drag(400);
    // Four drags of 400 pixels are about 3200 m, so this must be refused. The 60 pixels after it
    // are about 120 m. They can only end within the limit if the refusal has put the map back near
    // the address.
    await button(page, 'Confirmar endereço').click();
    await drag(60);
    await button(page, 'Confirmar endereço').click();

    await expect(page.getByText('Rua das Palmeiras, 12, Centro')).toBeVisible();
    const [{ coordinates }, ...others] = createdAddresses(sandbox);
    const geocoded = pointOf({ postalCode: '13570010', street: 'Rua das Palmeiras', number: '12' });
    // The refused confirmation mustn't have sent a request.
    expect(others).toEqual([]);
    // Dragging the map down moves the pin north. The distances are in kilometres, and the expected
    // 0.12 lies between the bounds.
    expect(coordinates.lat).toBeGreaterThan(geocoded.lat);
    expect(distance(geocoded, coordinates)).toBeGreaterThan(0.05);
    expect(distance(geocoded, coordinates)).toBeLessThan(2);
  });
});

test('a shopper with ten addresses must delete one before adding another', async ({ page, sandbox }) => {
  await openAddressBook(page, sandbox, 'gilda@example.com');
  await expect(page.getByText('Atingiu o limite máximo')).toBeVisible();
  await expect(button(page, 'Cadastrar um novo endereço')).toHaveCount(0);
  // The main address can't be deleted, so this takes the last entry of the list.
  await button(page, /^Gerenciar endereço:/)
    .last()
    .click();
  await button(page, 'Excluir').click();
  await expect(button(page, 'Cadastrar um novo endereço')).toBeVisible();
});
