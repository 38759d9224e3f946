import { useRef, useState } from 'react';
import { useRequestEmailPasswordRecoverMutation, useRequestSmsPasswordRecoverMutation } from '@/api';
import { exceptionName, serverMessage } from '@/client/operations';
import { useCountdown } from '@/hooks/useCountdown';
import { masks } from '@/utils/masks';
import { usernameType } from '../username';

export type RecoveryChannel = 'email' | 'sms';

/** What the forms for a new password learn on their way. */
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

/** The codes that were asked for one username, and the function that forgets them for the next one. */
export function useRecovery(username: string) {
  const [info, setInfo] = useState<PasswordRecoveryInfo>({});
  const [emailWait, startEmailWait] = useCountdown();
  const [smsWait, startSmsWait] = useCountdown();
  const [askByEmail] = useRequestEmailPasswordRecoverMutation({ onError: () => {} });
  const [askBySms] = useRequestSmsPasswordRecoverMutation({ onError: () => {} });
  const [isRequestingCode, setIsRequestingCode] = useState(false);
  const learn = (news: PasswordRecoveryInfo) => setInfo((known) => ({ ...known, ...news }));

  // An answer that is still on its way must not become the next username's.
  const round = useRef(0);
  const reset = () => {
    round.current += 1;
    setInfo({});
    setIsRequestingCode(false);
    startEmailWait(0);
    startSmsWait(0);
  };

  const requestEmail = async (email?: string) => {
    const isDocument = email !== undefined && usernameType(username) !== 'EMAIL';
    const who = isDocument ? { documentNo: username } : { consumerIdentifier: username };
    const { data, error } = await askByEmail({ variables: { ...who, email } });
    const sent = data?.requestPasswordRecover;
    if (!sent) return { error };
    const news = { consumerId: sent.consumerId ?? undefined, email: sent.email ?? undefined };
    return { answer: { news, wait: SECONDS_BETWEEN_MAILS } };
  };

  const requestSms = async (typed?: string) => {
    const sms = typed ?? info.sms ?? '';
    const variables = { consumerIdentifier: username, phone: masks.onlyNumbers(sms) };
    const { data, error } = await askBySms({ variables });
    const sent = data?.requestSmsPasswordRecover;
    if (!sent) return { error };
    // When no message went out, the code of the one before still counts.
    const requestId = (sent.messageSent ? sent.requestId : (info.requestId ?? sent.requestId)) ?? undefined;
    return { answer: { news: { sms, requestId }, wait: sent.retryAfter ?? 0 } };
  };

  /** `contact` is the address or the number that the shopper typed; a code is sent again without it. */
  const requestCode = async (channel: RecoveryChannel, contact?: string): Promise<Outcome> => {
    const asked = round.current;
    setIsRequestingCode(true);
    const { answer, error } = await (channel === 'email' ? requestEmail(contact) : requestSms(contact));
    if (asked !== round.current) return 'outdated';
    setIsRequestingCode(false);
    const isAnother = exceptionName(error) === 'ConsumerNotFoundError' || serverMessage(error) === 'Consumer not found';
    if (!answer) return isAnother ? 'doesNotMatch' : 'failed';
    learn(answer.news);
    (channel === 'email' ? startEmailWait : startSmsWait)(answer.wait);
    return 'requested';
  };

  const recovery = {
    passwordRecoveryInfo: info,
    /** The seconds until another code can be asked for. */
    recoveryRetryAfter: { email: emailWait, sms: smsWait },
    requestCode,
    isRequestingCode,
    onCodeAccepted: (recoveryCode: string) => learn({ recoveryCode }),
  };
  return [recovery, reset] as const;
}

export type Recovery = ReturnType<typeof useRecovery>[0];
