import { useEffect } from 'react';
import { captureProblem } from '@/analytics/crashReports';
import { ClearSaleBridge } from '@/platform/antiFraud';
import { location } from '@/platform/location';
import { useConsumer } from '@/state/consumer/ConsumerContext';

/** Runs the anti-fraud module for the stores that use it. None of its failures stops an order. */
export function useClearSale() {
  const { favoriteStore } = useConsumer();
  const bridge = favoriteStore?.useClearSale ? ClearSaleBridge : undefined;
  const fingerprint = favoriteStore?.fingerprintClearsale ?? '';

  useEffect(() => {
    if (fingerprint) bridge?.start(fingerprint).catch(() => console.log('error on start Clear Sale'));
    return () => void bridge?.stop(fingerprint).catch(() => console.log('error on stop Clear Sale'));
  }, [bridge, fingerprint]);

  const openSession = async () => {
    if (!bridge) return '';
    await location.askPermission(() => {});
    const sessionId = await bridge.generateSessionId(fingerprint);
    await bridge.collectDeviceInformation(fingerprint, sessionId);
    return sessionId;
  };

  return {
    /** Empty for no session. */
    getSessionId: () =>
      openSession().catch((problem) => {
        captureProblem(problem);
        return '';
      }),
  };
}
