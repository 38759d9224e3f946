import { useEffect, useState } from 'react';
import { biometrics, type Credential } from '@/platform/biometrics';
import { translate } from '@/translations';

const report = (problem: unknown) => console.log('Biometric login not changed:', problem);

const isOwner = (message: string) =>
  biometrics.prompt(message, translate('component.button.cancel')).catch(() => false);

/** The login that this device keeps for its owner's finger or face. */
export function useBiometric() {
  const [kind, setKind] = useState<Awaited<ReturnType<typeof biometrics.readKind>>>(null);
  useEffect(() => {
    void biometrics.readKind().then(setKind, () => {});
  }, []);

  /** Never rejects: what the device can't forget is no reason to stop. */
  const deleteCredential = () => biometrics.forget().catch(report);

  /**
   * If the shopper wants the login kept, asks for finger or face. Gives the function that then keeps it, or forgets an
   * earlier one: call that once the back end has accepted the login. Neither rejects.
   */
  const prepareCredential = async (isWanted: boolean) => {
    const message = translate('component.biometric.login');
    const mayKeep = kind !== null && isWanted && (await isOwner(message));
    return async (credential: Credential) => {
      if (mayKeep) await biometrics.save(credential, message).catch(report);
      else if (kind !== null && !isWanted) await deleteCredential();
    };
  };

  /** Asks for finger or face and keeps the login; false if its owner showed neither. Rejects if the device can't. */
  const keepCredential = async (credential: Credential, message: string) =>
    (await isOwner(message)) && biometrics.save(credential, message);

  return {
    supportBiometric: kind !== null,
    isFingerPrint: kind === 'fingerprint',
    hasCredential: biometrics.has,
    /** Null also when the shopper didn't want to. */
    getCredential: (): Promise<Credential | null> =>
      biometrics.read(translate('component.biometric.login')).catch((problem) => {
        console.log('Biometric login not read:', problem);
        return null;
      }),
    prepareCredential,
    keepCredential,
    deleteCredential,
  };
}
