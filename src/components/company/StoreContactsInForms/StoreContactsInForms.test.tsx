/*
 * Renders the contact rows against the sandbox and checks which source they come from and which
 * links they open. The sandbox's company or the selected flag is changed before rendering, so that
 * the first requests already see it. The request log then tells whether the company's record was
 * asked for at all.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { AppProviders } from '@/testing/AppProviders';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { flagIds } from '../../../../sandbox/data/retailer';
import { StoreContactsInForms } from './StoreContactsInForms';

withSandbox();
// The selected flag outlives a render, so it's reset for the next test.
afterEach(() => selectedFlagIdReactiveVar(null));

const renderContacts = async () => {
  await render(
    <AppProviders>
      <StoreContactsInForms />
    </AppProviders>,
  );
  await setOnline(true);
};
/**
 * A button's label reads "description: contact"; the part after the colon is the contact.
 */
const contactTexts = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel.split(': ')[1]);

test('the contacts all come from the company’s record, and each row opens its app', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  sandbox.do({ action: 'changeCompany', patch: { phone: null } });
  await renderContacts();
  await waitFor(() => expect(contactTexts()).toEqual(['19955500100', 'atendimento@mercadovila.example.com']));

  // The numbers in the test ids count the hidden phone row too, so WhatsApp is 1 although it's the
  // first row on the screen.
  await fireEvent.press(screen.getByTestId('storeContactsInFormsButton_1'));
  await fireEvent.press(screen.getByTestId('storeContactsInFormsButton_2'));
  expect(open.mock.calls.flat()).toEqual([
    expect.stringMatching(/^https:\/\/wa\.me\/5519955500100\?text=Ol%C3%A1/),
    'mailto:atendimento@mercadovila.example.com',
  ]);
});

test('if the company’s record has no contacts, those of the configuration show', async () => {
  sandbox.do({ action: 'changeCompany', patch: { phone: null, whatsapp: '', contactEmail: null } });
  await renderContacts();
  // The configuration's contacts also show while the record is loading. Waiting for the request
  // keeps the next check from passing before the record was even asked for.
  await waitFor(() => expect(sandbox.log().map(({ operation }) => operation)).toContain('CompanyContacts'));
  await waitFor(() => expect(contactTexts()).toEqual(['1935550100', 'atendimento@mercadovila.example.com']));
});

test('a retailer with only a club shows the contacts of its configuration', async () => {
  selectedFlagIdReactiveVar(flagIds.emporium);
  await renderContacts();
  await waitFor(() => expect(contactTexts()).toEqual(['1935550100', 'atendimento@mercadovila.example.com']));
  expect(sandbox.log().map(({ operation }) => operation)).not.toContain('CompanyContacts');
});
