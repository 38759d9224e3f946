import { Text } from '@/components/Text/Text';
import { ConsumerFormProvider, type ConsumerFormProps } from './ConsumerFormProvider';
import { LegalPersonForm } from './LegalPersonForm';
import { NaturalPersonForm } from './NaturalPersonForm';

/** The form for the data of a person or a company, without a button: the parent gets the values and saves them. */
export function ConsumerForm(props: ConsumerFormProps) {
  const { type, show, showTitle = true, colorScheme } = props;
  return (
    <ConsumerFormProvider {...props}>
      {show && (
        <>
          {showTitle && (
            <Text role="heading" alternative fontSize="3xl" fontWeight="600" mb="t1" colorScheme={colorScheme}>
              {`screen.register.${type}_person_validation.title`}
            </Text>
          )}
          <Text mb="t4" colorScheme={colorScheme}>{`screen.register.${type}_person_validation.description`}</Text>
          {type === 'legal' ? <LegalPersonForm /> : <NaturalPersonForm />}
        </>
      )}
    </ConsumerFormProvider>
  );
}
