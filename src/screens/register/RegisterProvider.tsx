/*
 * Drives the sign-up through its steps: document, personal data, address and password. The hook
 * keeps the position and the values collected so far, and gives the screens one object with what
 * they need. The consumer and address forms hand over their submit functions, which are called
 * when the shopper moves on; what they return is stored for the last step, which creates the user.
 * The address step may stop at a map, where a confirmed pin completes it.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useRef, useState, type ReactNode } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { CompositionColor, useAppTermsQuery } from '@/api';
import { retryOf } from '@/client/queryProgress';
import type { SubmitAddressForm } from '@/components/addresses/AddressForm/AddressFormProvider';
import { isSamePlace, withPin, type AddressFormValues } from '@/components/addresses/AddressForm/values';
import { useGetCoords } from '@/components/addresses/useGetCoords';
import { useGoBack } from '@/components/BackButton/useGoBack';
import type { SubmitConsumerForm } from '@/components/consumer/ConsumerForm/ConsumerFormProvider';
import type { ConsumerFormValues, PersonKind } from '@/components/consumer/ConsumerForm/values';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import type { Term } from '@/state/consumer/usePendingTerms';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import type { LatLng } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { isCpf, passwordDefaultValues, passwordValidation } from './schemas';
import { useCreateUser } from './useCreateUser';
import { useDocumentForm } from './useDocumentForm';

const allSteps = ['document', 'consumer', 'address', 'password'] as const;
type Step = (typeof allSteps)[number];

/**
 * One shared array, so `terms` stays the same between renders while there is no list. A new array
 * each time would make the password step reset its boxes at every render.
 */
const noTerms: Term[] = [];

function useSteps() {
  const { params, back } = useNavigator<'register'>();
  const { configuration } = useApp();
  const { header } = useTheme().components;
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const geocoding = useGetCoords();
  const termsQuery = useAppTermsQuery({ fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true });
  const terms = termsQuery.data?.appTerms ?? noTerms;
  const { createUser, hasBiometric } = useCreateUser(terms);

  const email = params.type === 'EMAIL' ? params.username : undefined;
  const initialDocument = email ? undefined : params.username;
  // A shopper who came with a document has given it already, so three steps remain. With an email
  // the document is asked for first and there are four.
  const steps = initialDocument ? allSteps.slice(1) : allSteps;
  const [currentPosition, setCurrentPosition] = useState(0);
  const step = steps[currentPosition]!;

  const [document, setDocument] = useState(initialDocument);
  // Without a document yet, the shopper counts as a natural person.
  const kind: PersonKind = !document || isCpf(document) ? 'natural' : 'legal';
  const [consumer, setConsumer] = useState<ConsumerFormValues>();
  const [address, setAddress] = useState<AddressFormValues>();
  /** The last address that couldn't be geocoded. */
  const [unlocated, setUnlocated] = useState<AddressFormValues>();

  const documentForm = useDocumentForm();
  const [isConsumerReady, setIsConsumerReady] = useState(false);
  const [addressStatus, setAddressStatus] = useState({ isValid: false, revalidateCoords: false });
  const passwordForm = useForm({
    mode: 'all',
    defaultValues: passwordDefaultValues,
    resolver: yupResolver(passwordValidation),
  });
  const passwordValues = useWatch({ control: passwordForm.control });
  const [shownTerm, setShownTerm] = useState<Term>();
  const submitConsumerForm = useRef<SubmitConsumerForm>(undefined);
  const submitAddressForm = useRef<SubmitAddressForm>(undefined);

  // The password step also waits for the terms query, even if a cached list is on screen, because
  // the fresh list may hold other terms to accept.
  const isReady: Record<Step, boolean> = {
    document: documentForm.status === 'free',
    consumer: isConsumerReady,
    address: addressStatus.isValid,
    password: !termsQuery.loading && passwordValidation.isValidSync(passwordValues),
  };

  // If step 2 is submitted and the shopper is back at 1 by the time it finishes, the position
  // stays 1 instead of jumping forward.
  const goToNextStep = () => {
    geocoding.onChangeShowMap(false);
    // Only if the shopper hasn't gone back while the step was being submitted.
    setCurrentPosition((position) => (position === currentPosition ? position + 1 : position));
  };

  const actions: Record<Step, () => Promise<void>> = {
    async document() {
      setDocument(documentForm.document);
      goToNextStep();
    },
    // The form sets the ref while it is on screen, which is what the `!` relies on. If it rejects,
    // nothing is stored and the step stays.
    async consumer() {
      setConsumer(await submitConsumerForm.current!());
      goToNextStep();
    },
    async address() {
      const formData = await submitAddressForm.current!();
      // Stored before the geocoding, because confirming the pin compares the form with this
      // address.
      setAddress(formData);
      // An address that can't be geocoded, or a geocoding service that is down, doesn't block the sign-up: stores that
      // need the pin ask for it before a delivery. But the address may be mistyped, so the shopper is told first.
      const wasWarned = unlocated !== undefined && isSamePlace(formData, unlocated);
      if (!addressStatus.revalidateCoords || wasWarned) return goToNextStep();
      // A located address stays on this step until the pin is confirmed. One that isn't found is
      // remembered, so pressing next again with the same place goes on, while an edited place is
      // looked up anew.
      if (!(await geocoding.getLocation({ formData }))) setUnlocated(formData);
    },
    password() {
      const { password, useBiometric } = passwordForm.getValues();
      // The earlier steps can't be skipped, so both values are set by now.
      return createUser({ kind, consumer: consumer!, address: address!, password }, useBiometric);
    },
  };

  const [submitStep, isSubmitting] = useSingleRun(() =>
    // The forms reject without a reason if their fields show what's wrong.
    actions[step]().catch((reason) =>
      reason ? showUnexpectedError(reason) : showSnackbar(translate('errors.invalid_form'), 'danger'),
    ),
  );
  // The keyboard's "next" key and the map call this too, so a disabled button alone wouldn't hold
  // them back.
  const handleNextPage = () => {
    if (isReady[step] && !isSubmitting) submitStep();
  };

  const mapSheetIsVisible = step === 'address' && geocoding.showMap;
  const handleCloseMapSheet = () => geocoding.onChangeShowMap(false);
  // Back undoes one thing at a time: it closes the map, then returns a step, and leaves the
  // sign-up only from the first one.
  useGoBack(() => {
    if (mapSheetIsVisible) handleCloseMapSheet();
    else if (currentPosition > 0) setCurrentPosition(currentPosition - 1);
    else back();
  });

  return {
    colorScheme: configuration?.enable_colorful_register_screen ? header.colorScheme : CompositionColor.MINIMAL,
    step,
    currentPosition,
    stepsLength: steps.length,
    nextButtonIsEnable: isReady[step],
    isLoadingButtons: isSubmitting,
    handleNextPage,

    documentForm,
    consumerForm: {
      type: kind,
      document,
      email,
      emailIsDisabled: email !== undefined,
      // Kept in a ref because handing over the function needn't cause a render.
      onSubmit: (submit: SubmitConsumerForm) => void (submitConsumerForm.current = submit),
      onNextButtonChangeEnabled: setIsConsumerReady,
    },
    addressForm: {
      onSubmit: (submit: SubmitAddressForm) => void (submitAddressForm.current = submit),
      onFormStatusChange: setAddressStatus,
    },
    mapSheet: {
      isOpen: mapSheetIsVisible,
      coords: geocoding.coordinates,
      onClose: handleCloseMapSheet,
      async onConfirm(pin: LatLng) {
        handleCloseMapSheet();
        // Submitting again reads the fields as they are now. If they are invalid or name another
        // place, the pin is dropped and the step goes through the normal path, which shows the
        // errors or looks up the new address.
        const formData = await submitAddressForm.current!().catch(() => undefined);
        // The address may have been edited during the geocoding: then the pin belongs to the old one.
        if (!formData || !isSamePlace(formData, address!)) return handleNextPage();
        setAddress(withPin(formData, pin));
        goToNextStep();
      },
    },
    passwordForm,
    hasBiometric,
    terms,
    onShowTerm: setShownTerm,
    termsSheet: {
      hasTermsToAccept: shownTerm !== undefined,
      content: shownTerm?.content,
      onClose: () => setShownTerm(undefined),
    },
    /** Set if the terms failed to load. */
    onRetryTerms: retryOf(termsQuery),
  };
}

/**
 * The context's type follows from what the hook returns, so a new field there needs no second
 * declaration.
 */
export const [RegisterContext, useRegister] = requiredContext<ReturnType<typeof useSteps>>('RegisterProvider');

/** Holds the current step and the values that the steps collect. */
export const RegisterProvider = ({ children }: { children: ReactNode }) => (
  <RegisterContext value={useSteps()}>{children}</RegisterContext>
);
