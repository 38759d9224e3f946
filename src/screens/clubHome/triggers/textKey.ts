import { keyFromData } from '@/translations';
import type { TriggerItem } from './triggerItem';

/** Returns the translation key of a card's text. For a programme without translations, the key itself shows. */
export const textKey = ({ id }: TriggerItem, name: string) => keyFromData(`component.triggers.${id}.${name}`);
