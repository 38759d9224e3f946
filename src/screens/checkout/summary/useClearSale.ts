/*
 * Keeps the module running for the current store and supplies the session id that useConfirmOrder
 * sends with an order.
 */
import { useEffect } from 'react';
import { captureError } from '@/analytics/crashReports';
import { ClearSaleBridge } from '@/platform/antiFraud';
import { location } from '@/platform/location';
import { useConsumer } from '@/state/consumer/ConsumerContext';

/** Runs the anti-fraud module for the stores that use it. None of its failures stops an order. */
export function useClearSale() {
  const { favoriteStore } = useConsumer();
  const bridge = favoriteStore?.useClearSale ? ClearSaleBridge : undefined;
  const fingerprint = favoriteStore?.fingerprintClearsale ?? '';

  // The cleanup stops the module with the fingerprint it was started with, before the next store's
  // is started.
  useEffect(() => {
    if (fingerprint) bridge?.start(fingerprint).catch(() => console.log('error on start Clear Sale'));
    return () => void bridge?.stop(fingerprint).catch(() => console.log('error on stop Clear Sale'));
  }, [bridge, fingerprint]);

  // The order of steps matters, since the device information is collected under the new id. If any
  // step fails, even the last, getSessionId resolves with '' and the id is dropped.
  const openSession = async () => {
    if (!bridge) return '';
    await location.requestPermission(() => {});
    const sessionId = await bridge.generateSessionId(fingerprint);
    await bridge.collectDeviceInformation(fingerprint, sessionId);
    return sessionId;
  };

  return {
    /** Resolves with '' if there's no session. */
    getSessionId: () =>
      openSession().catch((error) => {
        captureError(error);
        return '';
      }),
  };
}
