import { useEffect, useState } from 'react';
import { biometrics, type Credential } from '@/platform/biometrics';
import { translate } from '@/translations';

/** The login that this device keeps for its owner's finger or face. */
export function useBiometric() {
  const [kind, setKind] = useState<Awaited<ReturnType<typeof biometrics.readKind>>>(null);
  useEffect(() => {
    void biometrics.readKind().then(setKind, () => {});
  }, []);

  return {
    supportBiometric: kind !== null,
    isFingerPrint: kind === 'fingerprint',
    /** Never rejects. */
    promptBiometric: (message = translate('component.biometric.login')) =>
      biometrics.prompt(message, translate('component.button.cancel')).catch(() => false),
    hasCredential: biometrics.has,
    /** Null also when the shopper didn't want to. */
    getCredential: (): Promise<Credential | null> =>
      biometrics.read(translate('component.biometric.login')).catch((problem) => {
        console.log('Biometric login not read:', problem);
        return null;
      }),
    saveCredential: (username: string, password: string, message = translate('component.biometric.login')) =>
      biometrics.save({ username, password }, message),
    deleteCredential: biometrics.forget,
  };
}
