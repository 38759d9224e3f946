import { useEffect, useState } from 'react';
import { biometrics, type Credential } from '@/platform/biometrics';
import { translate } from '@/translations';

const logError = (error: unknown) => console.log('Biometric login not changed:', error);

const confirmOwner = (message: string) =>
  biometrics.prompt(message, translate('component.button.cancel')).catch(() => false);

/** The login that's saved on this device, protected by the owner's fingerprint or face. */
export function useBiometric() {
  const [kind, setKind] = useState<Awaited<ReturnType<typeof biometrics.readKind>>>(null);
  useEffect(() => {
    void biometrics.readKind().then(setKind, () => {});
  }, []);

  /** Never rejects: an error is only logged. */
  const deleteCredential = () => biometrics.remove().catch(logError);

  /**
   * If the shopper wants the login saved, prompts for fingerprint or face. Returns a function that then saves it, or
   * deletes an earlier one: call that once the back end has accepted the login. Neither rejects.
   */
  const prepareCredential = async (shouldSave: boolean) => {
    const message = translate('component.biometric.login');
    const canSave = kind !== null && shouldSave && (await confirmOwner(message));
    return async (credential: Credential) => {
      if (canSave) await biometrics.save(credential, message).catch(logError);
      else if (kind !== null && !shouldSave) await deleteCredential();
    };
  };

  /**
   * Prompts for fingerprint or face and saves the login; false if the owner wasn't recognised. Rejects if the device
   * can't save it.
   */
  const saveCredential = async (credential: Credential, message: string) =>
    (await confirmOwner(message)) && biometrics.save(credential, message);

  return {
    supportBiometric: kind !== null,
    isFingerPrint: kind === 'fingerprint',
    hasCredential: biometrics.has,
    /** Also null if the shopper cancels. */
    getCredential: (): Promise<Credential | null> =>
      biometrics.read(translate('component.biometric.login')).catch((error) => {
        console.log('Biometric login not read:', error);
        return null;
      }),
    prepareCredential,
    saveCredential,
    deleteCredential,
  };
}
