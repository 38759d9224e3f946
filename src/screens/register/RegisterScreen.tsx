/*
 * Lays out the registration: the title and the step indicator on top, the form of the current step
 * below, and one button that moves on or finishes. The state and the handlers come from
 * `useRegister`, so `Steps` mostly decides what is shown. It is a component of its own because the
 * hook needs `RegisterProvider` above it. The document and password forms exist only during their
 * step, so whatever must outlast them belongs in the provider.
 */
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import { AddressForm } from '@/components/addresses/AddressForm/AddressForm';
import { MapView } from '@/components/addresses/PinMap/MapView';
import { Button } from '@/components/Button/Button';
import { ConsumerForm } from '@/components/consumer/ConsumerForm/ConsumerForm';
import { TermsConditionsBottomSheet } from '@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useColorScheme } from '@/theme';
import { DocumentFormComponent } from './DocumentFormComponent';
import { PasswordFormComponent } from './PasswordFormComponent';
import { RegisterProvider, useRegister } from './RegisterProvider';
import { StepIndicatorComponent } from './StepIndicatorComponent';

/** Creates an account, step by step. */
export const RegisterScreen = () => (
  <RegisterProvider>
    <Steps />
  </RegisterProvider>
);

function Steps() {
  // What isn't named here stays in `register`: the state of the button and the handler for its
  // press.
  const { step, colorScheme, consumerForm, addressForm, mapSheet, termsSheet, ...register } = useRegister();
  const { backgroundColor } = useColorScheme().composeClientColors({ colorScheme })!;
  // Read once: the login at the end brings another address, which mustn't change this form.
  const [currentAddress] = useState(useConsumer().addressData);
  const scrollView = useRef<ScrollView>(null);
  // All steps share one scroll view, so without this a new step would open wherever the previous
  // one was scrolled to. `void` makes the effect return undefined, since React would take another
  // value for a cleanup function.
  useEffect(() => void scrollView.current?.scrollTo({ y: 0, animated: false }), [step]);

  return (
    <Screen
      backgroundColor={backgroundColor}
      bgStatusBar="client.primary.backgroundColor"
      scrollViewRef={scrollView}
      extraScroll={66}
      ScrollViewProps={{ stickyHeaderIndices: [0], contentContainerStyle: { flexGrow: 1 } }}
      Footer={
        <>
          <MapView {...mapSheet} />
          <TermsConditionsBottomSheet {...termsSheet} />
        </>
      }
    >
      <Container bg={backgroundColor} px="t5" py="t4" gap="t3">
        <Text alternative fontSize="3xl" textAlign="center" colorScheme={colorScheme}>
          screen.register.title
        </Text>
        <StepIndicatorComponent />
      </Container>
      <Container width="100%" maxWidth={680} alignSelf="center" p="t5" pt="t2">
        {step === 'document' && <DocumentFormComponent />}
        {/* Always mounted, so that they keep what was typed while they're hidden. */}
        <ConsumerForm {...consumerForm} show={step === 'consumer'} colorScheme={colorScheme} />
        <AddressForm {...addressForm} show={step === 'address'} {...{ currentAddress, colorScheme }} />
        {step === 'password' && <PasswordFormComponent />}
        <Button
          testID="registerNextButton"
          mt="t3"
          variant={colorScheme === CompositionColor.SECONDARY ? 'primary' : 'secondary'}
          disabled={!register.nextButtonIsEnable}
          loading={register.isLoadingButtons}
          onPress={register.handleNextPage}
        >
          {step === 'password' ? 'screen.register.button_finish' : 'screen.register.button_next'}
        </Button>
      </Container>
    </Screen>
  );
}
