import { keyFromData } from '@/translations';
import type { TriggerItem } from './triggerItem';

/** A text of this card; a programme that the catalogue doesn't know shows the key itself. */
export const textKey = ({ id }: TriggerItem, name: string) => keyFromData(`component.triggers.${id}.${name}`);
