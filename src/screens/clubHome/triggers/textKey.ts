import { keyFromData } from '@/translations';
import type { TriggerItem } from './triggerItem';

/** The key of a card's text. If the catalogue doesn't know the programme, the key itself shows. */
export const textKey = ({ id }: TriggerItem, name: string) => keyFromData(`component.triggers.${id}.${name}`);
