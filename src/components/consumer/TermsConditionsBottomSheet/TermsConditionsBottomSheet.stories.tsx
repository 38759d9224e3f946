/*
 * Opens the sheet from a button, so that it can be closed and opened again. The stories share a
 * long text of twenty paragraphs and differ in the answers they offer or in the length of the
 * text.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { TermsConditionsBottomSheet } from './TermsConditionsBottomSheet';
import type { TermsConditionsProps } from './TermsConditionsBottomSheetProvider';

function TermsConditionsStory({ onClose, ...props }: TermsConditionsProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The state has to become false again: the sheet only reopens when `hasTermsToAccept` changes to
  // true.
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>screen.home.terms_condiction_title</Button>
      <TermsConditionsBottomSheet {...props} hasTermsToAccept={isOpen} onClose={close} />
    </>
  );
}

const paragraph = `<p>Ao usar o aplicativo, você concorda em receber ofertas da loja escolhida. Os preços valem enquanto
  durarem os estoques e podem mudar de uma loja para outra.</p>`;

export default {
  title: 'TermsConditionsBottomSheet',
  component: TermsConditionsStory,
  args: { content: `<h3>Clube de vantagens</h3>${paragraph.repeat(20)}` },
  argTypes: { action: { action: 'accepted' }, onClose: { action: 'closed' } },
};

export const Required = {};
/**
 * A `rejectAction` is enough to add the second button.
 */
export const WithReject = { argTypes: { rejectAction: { action: 'rejected' } } };
/**
 * Nothing has to be accepted here, so the sheet can be closed without an answer and its button
 * says so.
 */
export const ReadOnly = { args: { agreementRequired: false } };
export const Short = { args: { content: 'Li e concordo com as regras do sorteio.' } };
