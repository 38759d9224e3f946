import { useRef, useState } from 'react';
import { useRequestEmailPasswordRecoverMutation, useRequestSmsPasswordRecoverMutation } from '@/api';
import { exceptionName, serverMessage } from '@/client/operations';
import { useCountdown } from '@/hooks/useCountdown';
import { masks } from '@/utils/masks';
import { usernameType } from '../username';

export type RecoveryChannel = 'email' | 'sms';

/** What the forms of the password recovery share: the shopper's input and the back end's responses. */
interface PasswordRecoveryInfo {
  consumerId?: string;
  email?: string;
  requestId?: string;
  /** The phone number as it was typed. */
  sms?: string;
  recoveryCode?: string;
}

type Outcome = 'requested' | 'doesNotMatch' | 'failed' | 'outdated';

const SECONDS_BETWEEN_MAILS = 60;

/** Requests recovery codes for one username. The second returned value resets everything for the next one. */
export function useRecovery(username: string) {
  const [info, setInfo] = useState<PasswordRecoveryInfo>({});
  const [emailWait, startEmailWait] = useCountdown();
  const [smsWait, startSmsWait] = useCountdown();
  const [sendEmailRequest] = useRequestEmailPasswordRecoverMutation({ onError: () => {} });
  const [sendSmsRequest] = useRequestSmsPasswordRecoverMutation({ onError: () => {} });
  const [isRequestingCode, setIsRequestingCode] = useState(false);
  const addInfo = (newInfo: PasswordRecoveryInfo) => setInfo((previous) => ({ ...previous, ...newInfo }));

  // A response that's still in flight must not count for the next username.
  const resetCount = useRef(0);
  const reset = () => {
    resetCount.current += 1;
    setInfo({});
    setIsRequestingCode(false);
    startEmailWait(0);
    startSmsWait(0);
  };

  const requestEmail = async (email?: string) => {
    const isDocument = email !== undefined && usernameType(username) !== 'EMAIL';
    const variables = isDocument ? { documentNo: username, email } : { consumerIdentifier: username };
    const { data, error } = await sendEmailRequest({ variables });
    const sent = data?.requestPasswordRecover;
    if (!sent) return { error };
    const newInfo = { consumerId: sent.consumerId ?? undefined, email: sent.email ?? undefined };
    return { response: { newInfo, wait: SECONDS_BETWEEN_MAILS } };
  };

  const requestSms = async (typed?: string) => {
    const sms = typed ?? info.sms ?? '';
    const variables = { consumerIdentifier: username, phone: masks.onlyNumbers(sms) };
    const { data, error } = await sendSmsRequest({ variables });
    const sent = data?.requestSmsPasswordRecover;
    if (!sent) return { error };
    // If no message was sent, the previous code is still valid.
    const requestId = (sent.messageSent ? sent.requestId : (info.requestId ?? sent.requestId)) ?? undefined;
    return { response: { newInfo: { sms, requestId }, wait: sent.retryAfter ?? 0 } };
  };

  /** `contact` is the e-mail address or phone number that the shopper typed; to send a code again, leave it out. */
  const requestCode = async (channel: RecoveryChannel, contact?: string): Promise<Outcome> => {
    const resetsBefore = resetCount.current;
    setIsRequestingCode(true);
    const { response, error } = await (channel === 'email' ? requestEmail(contact) : requestSms(contact));
    if (resetsBefore !== resetCount.current) return 'outdated';
    setIsRequestingCode(false);
    const isUnknown = exceptionName(error) === 'ConsumerNotFoundError' || serverMessage(error) === 'Consumer not found';
    if (!response) return isUnknown ? 'doesNotMatch' : 'failed';
    addInfo(response.newInfo);
    (channel === 'email' ? startEmailWait : startSmsWait)(response.wait);
    return 'requested';
  };

  const recovery = {
    passwordRecoveryInfo: info,
    /** The seconds until another code can be requested. */
    recoveryRetryAfter: { email: emailWait, sms: smsWait },
    requestCode,
    isRequestingCode,
    onCodeAccepted: (recoveryCode: string) => addInfo({ recoveryCode }),
  };
  return [recovery, reset] as const;
}

export type Recovery = ReturnType<typeof useRecovery>[0];
