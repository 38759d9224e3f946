/*
 * Draws the cards of the summary, each of which reads the shared state from useCartSummary instead
 * of taking props. Values edited in a sheet are shown here and changed by calling openSheet; the
 * two checkboxes write straight to the form behind control, under their field names. A card that
 * doesn't apply to the store or to the payment returns null. Text marked raw is data or already
 * translated, while other text is a translation key.
 */
import type { ReactNode } from 'react';
import { AddressButton } from '@/components/addresses/AddressButton/AddressButton';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { FieldButton } from '@/components/cart/FieldButton/FieldButton';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { translate, type TranslationKey } from '@/translations';
import { useCartSummary } from './CartSummaryProvider';
import { onlineMethodOf } from './order';
import { summaryLines } from './summaryLines';

/** The data that the store requires for the electronic receipt. */
export function InvoiceData() {
  const { store, documentNo, address, openSheet } = useCartSummary();
  // While the store is unknown, both conditions hold and the card stays hidden. Past this line the
  // store is known to exist, so the fields below are read without a null check.
  if (!store?.requireConsumerDocOnReceipt && !store?.requireAddressOnReceipt) return null;
  return (
    <Card p="t4" gap="t3">
      <Text role="heading" fontSize="md" fontWeight="600">
        screen.checkout.summary.invoice_data.title
      </Text>
      {store.requireConsumerDocOnReceipt && (
        <FieldButton
          label="screen.checkout.summary.invoice_data.document_no"
          value={documentNo}
          placeholder="screen.checkout.summary.document_placeholder"
          onPress={() => openSheet('document')}
        />
      )}
      {store.requireAddressOnReceipt && (
        <>
          <Text fontWeight="500">screen.checkout.summary.invoice_data.select_address</Text>
          <AddressButton
            address={address}
            placeholder="screen.checkout.summary.invoice_data.select_address_placeholder"
            onPress={() => openSheet('address')}
          />
          <Note>screen.checkout.summary.invoice_data.info</Note>
        </>
      )}
    </Card>
  );
}

export function InfoUserDelivery() {
  // The checkbox gets isLocked as well, because on the web the screen's pointerEvents stops a
  // mouse or a finger but not the keyboard.
  const { cart, store, control, isLocked } = useCartSummary();
  if (!cart) return null;
  const info = summaryLines(cart, store?.name);
  // Whatever isn't DELIVERY counts as a pickup. The summaryLines function makes the same choice
  // for deliveryInfo, so the two must stay in step: otherwise a title for the pickup store could
  // stand above the shopper's address.
  const isDelivery = cart.deliveryType === 'DELIVERY';
  return (
    <Card p="t4" gap="t3">
      <LabelledValue
        title={isDelivery ? 'screen.checkout.summary.delivery_schedule' : 'screen.checkout.summary.pickup_schedule'}
        value={info.scheduledDate}
      >
        <Text raw>{info.scheduledTimeInfo}</Text>
      </LabelledValue>
      <LabelledValue title="screen.checkout.summary.receiver_name" value={info.receiverName} />
      <LabelledValue
        title={isDelivery ? 'screen.checkout.summary.delivery_address' : 'screen.checkout.summary.pickup_store'}
        value={info.deliveryInfo}
      />
      <LabelledValue title="screen.checkout.summary.payment" value={info.paymentMethod} />
      {store?.alternativeLabel ? (
        <LabelledValue title="screen.checkout.summary.alternative_label">
          <Checkbox
            control={control}
            name="alternativeLabel"
            readOnly={isLocked}
            accessibilityLabel={store.alternativeLabel}
          >
            <Text raw aria-hidden flex={1}>
              {store.alternativeLabel}
            </Text>
          </Checkbox>
        </LabelledValue>
      ) : null}
    </Card>
  );
}

export function RemarkCard() {
  // An empty remark hides the text and turns the button's label from editing into adding.
  const { remark, openSheet } = useCartSummary();
  return (
    <Card p="t3" gap="t3">
      {remark ? <Text raw>{remark}</Text> : null}
      <Button size="sm" variant="cancel" bgColor="gray.100" color="info.color" onPress={() => openSheet('remark')}>
        {remark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark'}
      </Button>
    </Card>
  );
}

/** Explains the extra amount that is reserved on a credit card. */
export function CreditCardPaymentInfo() {
  const { cart, store, control, isLocked } = useCartSummary();
  // The payment goes through onlineMethodOf because a cart that's paid on delivery can still name
  // CREDIT_CARD: it yields null there, and the card stays hidden. The same happens without a cart.
  if (onlineMethodOf(cart) !== 'CREDIT_CARD') return null;
  const percentage = store?.paymentReservation;
  // A percentage of 0 is treated like a missing one: there's nothing to accept, so a note replaces
  // the checkbox.
  if (!percentage)
    return <Note>screen.checkout.summary.credit_card_payment_info.no_payment_reservation_to_accept.info_text</Note>;

  // Translated here rather than by Text, because the label needs the percentage and is used twice:
  // as the checkbox's accessibility label and as the visible text. The latter is aria-hidden, so
  // that a screen reader doesn't read it twice.
  const label = translate(
    'screen.checkout.summary.credit_card_payment_info.has_payment_reservation_to_accept.checkbox_label',
    { percentage },
  );
  return (
    <Card p="t4" pt="t2" gap="t1">
      <Checkbox control={control} name="acceptPaymentReservation" readOnly={isLocked} accessibilityLabel={label}>
        <Text raw aria-hidden flex={1} fontWeight="500">
          {label}
        </Text>
      </Checkbox>
      <Note>screen.checkout.summary.credit_card_payment_info.has_payment_reservation_to_accept.info_text</Note>
    </Card>
  );
}

/**
 * An empty value leaves out its line but keeps the title, as for a cart without a schedule, where
 * summaryLines returns ''.
 */
const LabelledValue = ({ title, value, children }: { title: TranslationKey; value?: string; children?: ReactNode }) => (
  <Container>
    <Text fontWeight="600">{title}</Text>
    {value ? <Text raw>{value}</Text> : null}
    {children}
  </Container>
);

const Note = ({ children }: { children: string }) => (
  <Container flexDirection="row" gap="t2" p="t3" borderRadius={8} bg="info.backgroundColor">
    <AwesomeIcon icon="circle-info" size="md" color="info.color" />
    <Text flex={1} fontSize="xs" color="info.color">
      {children}
    </Text>
  </Container>
);
