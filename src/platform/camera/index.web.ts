import type { AskCameraPermission } from './types';

/** False only if the shopper refuses: without any camera, a code can still be typed. */
export const requestCameraPermission: AskCameraPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};
