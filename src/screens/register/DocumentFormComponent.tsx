/*
 * Asks for the document with which the sign-up starts. The field writes into the document form
 * held by the register provider, which also supplies the progress of the check. The keyboard's
 * "next" key takes the same path as the next button, so it does nothing until the document is
 * found to be free.
 */
import { Container } from '@/components/Container/Container';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useRegister } from './RegisterProvider';

export function DocumentFormComponent() {
  const { documentForm, colorScheme, handleNextPage } = useRegister();
  const { control, disableLegalEntity, status, isChecking, checkNow } = documentForm;
  // Picks the texts only. The mask below still takes a CPF when legal entities are allowed.
  const model = disableLegalEntity ? 'individual' : 'legal_entity';

  return (
    <>
      <Text role="heading" alternative fontSize="3xl" fontWeight="600" mb="t1" colorScheme={colorScheme}>
        {`screen.register.document_validation.title_${model}`}
      </Text>
      <Text mb="t4" colorScheme={colorScheme}>{`screen.register.document_validation.description_${model}`}</Text>
      <Input
        name="document"
        control={control}
        label={`screen.register.document_validation.document.${model}`}
        labelColorScheme={colorScheme}
        mask={disableLegalEntity ? 'CPF' : 'CPF_CNPJ'}
        keyboardType="number-pad"
        autoFocus
        canClear
        loading={isChecking}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={handleNextPage}
      />
      {status === 'failed' && !isChecking && (
        <Container bg="white" borderRadius={8}>
          <TryAgain compact onPress={checkNow} />
        </Container>
      )}
    </>
  );
}
