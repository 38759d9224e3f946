import { taps } from './taps';
import type { DeviceNotifications, PushMessage } from './types';

/**
 * No retailer sends messages to a browser. One can be simulated, in the console or in a test:
 * dispatchEvent(new CustomEvent('pushmessage', { detail: { title: 'Oferta', action: '{"type":"ActionInternalPage","to":"points"}' } }))
 */
const EVENT = 'pushmessage';

const elements = new Set<HTMLElement>();
let count = 0;

const css = `position:fixed;z-index:2147483647;top:calc(env(safe-area-inset-top) + 12px);
  left:50%;transform:translateX(-50%);width:min(92vw,400px);
  padding:12px 16px;border:0;border-radius:16px;background:#fff;color:#27272a;font:14px/1.4 Poppins,system-ui,sans-serif;
  text-align:left;box-shadow:0 4px 24px rgba(0,0,0,.3);cursor:pointer`;

/** Shows a notification on the page, in place of the system's. */
function show({ title, body, action }: PushMessage) {
  const id = `message-${++count}`;
  const notification = document.createElement('button');
  notification.style.cssText = css;
  notification.append(Object.assign(document.createElement('strong'), { textContent: title }));
  notification.append(document.createElement('br'), body ?? '');
  notification.onclick = () => {
    remove(notification);
    taps.report({ action, id });
  };
  elements.add(notification);
  document.body.append(notification);
}

function remove(notification: HTMLElement) {
  notification.remove();
  elements.delete(notification);
}

export const notifications: DeviceNotifications = {
  requestPermission: async () => {},
  getToken: async () => null,
  onArrival(listener) {
    const report = (event: Event) => listener((event as CustomEvent<PushMessage>).detail, false);
    window.addEventListener(EVENT, report);
    return () => window.removeEventListener(EVENT, report);
  },
  onTap: taps.listen,
  show: async (message) => show(message),
  clear: async () => elements.forEach(remove),
  // If the app is installed to the home screen, its icon can have a badge.
  setBadge: async (unread) => navigator.setAppBadge?.(unread).catch(() => {}),
};
