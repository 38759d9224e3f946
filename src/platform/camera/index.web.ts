import type { AskCameraPermission } from './types';

/** Only a refusal is a no: where there's no camera at all, a code can still be typed. */
export const askCameraPermission: AskCameraPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};
