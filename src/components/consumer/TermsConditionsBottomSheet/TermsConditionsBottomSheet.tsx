/*
 * Draws the sheet, while the provider keeps its state and handles the answers. `TermsText` reports
 * through `onEnd` that its end was reached, the provider sets `showAceptButton`, and the buttons
 * take the place of the arrow and the fade. Without a text, the provider is rendered but no sheet,
 * so nothing opens before the content is there.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { useAvailableHeight } from '@/hooks/useAvailableHeight';
import { translate } from '@/translations';
import { ScrollDownArrow } from './ScrollDownArrow';
import {
  TermsConditionsBottomSheetProvider,
  useTermsConditionsBottomSheet,
  type TermsConditionsProps,
} from './TermsConditionsBottomSheetProvider';
import { TermsText, type TermsTextHandle } from './TermsText';

/** Shows terms that have to be read to their end before the shopper can answer. */
export const TermsConditionsBottomSheet = (props: TermsConditionsProps) => (
  <TermsConditionsBottomSheetProvider {...props}>{props.content ? <Sheet /> : null}</TermsConditionsBottomSheetProvider>
);

/**
 * A component of its own because the hook has to be called below the provider.
 */
function Sheet() {
  const terms = useTermsConditionsBottomSheet();
  // Stays 0 until the sheet reports its header, after which the height of the text is calculated
  // again.
  const [headerHeight, setHeaderHeight] = useState(0);
  // Leaves room for the buttons from the start, so that the text doesn't move when they appear.
  const height = useAvailableHeight(headerHeight + (terms.showRejectButton ? 120 : 70));
  // Lets the arrow scroll the text. The key on `TermsText` mounts a new list for a new text, so
  // that it starts at the top, and the ref then points to that one.
  const list = useRef<TermsTextHandle>(null);
  // Puts the action into a longer label for screen readers: "Fechar" is read as "Termos e
  // condições: Fechar".
  const labelOf = (action: string) => translate('accessibility.component.terms_conditions.button', { action });

  // Terms that must be accepted and can't be rejected leave no way to close the sheet but the
  // accept button. The row below the text keeps a minimum height, so that swapping the arrow for
  // the buttons moves as little as possible.
  return (
    <BottomSheetNew
      open={terms.showTermsConditionsBottomSheet}
      onClose={terms.onCloseTermsConditionsBottomSheet}
      title={terms.agreementTermsTitle}
      isClosable={!terms.agreementRequired || terms.showRejectButton}
      onHeaderHeightChange={setHeaderHeight}
    >
      <Container height={height} flexShrink={1}>
        <TermsText key={terms.agreementTerms} ref={list} onEnd={terms.handleShowAceptButton}>
          {terms.agreementTerms}
        </TermsText>
        {!terms.showAceptButton && <Gradient colors={['#ffffff00', '#ffffff']} style={styles.fade} />}
      </Container>
      <Container minHeight={terms.showRejectButton ? 88 : 60} mt="t4" gap="t2" justifyContent="flex-end">
        {terms.showAceptButton ? (
          <>
            {terms.showRejectButton && (
              <Button
                variant="cancel"
                testID="termsReject"
                accessibilityLabel={labelOf(translate('screen.home.terms_condiction_reject'))}
                onPress={terms.handleRejectTerms}
              >
                screen.home.terms_condiction_reject
              </Button>
            )}
            <Button
              testID="termsReadAndAgree"
              accessibilityLabel={labelOf(terms.agreementTermstextButton)}
              onPress={terms.handleAcceptTerms}
            >
              {terms.agreementTermstextButton}
            </Button>
          </>
        ) : (
          <ScrollDownArrow onPress={() => list.current?.scrollToEnd()} />
        )}
      </Container>
    </BottomSheetNew>
  );
}

/**
 * The fade lies over the text, so it lets touches through: otherwise its area couldn't be used for
 * scrolling. In a container of 300 points it's limited to 180, and from about 467 on it has its
 * full 280.
 */
const styles = StyleSheet.create({
  // On a short screen, its full height would cover the whole text.
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 280, maxHeight: '60%', pointerEvents: 'none' },
});
