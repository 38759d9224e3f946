/*
 * Works out what to tell the shopper about a raffle's draws: their order, the next date, the text
 * over a picture and whether someone has won. The functions keep no state and leave their input
 * unchanged.
 */
import type { RaffleFragment } from '@/api/types.generated';
import { translate } from '@/translations';
import { calendarDay } from '@/utils/calendarDay';
import { dateHelper } from '@/utils/dateHelper';
import { masks } from '@/utils/masks';

export type Prize = NonNullable<RaffleFragment['prizes']>[number];
export type RaffleResult = 'winner' | 'lose';

type Draw = Pick<Prize, 'raffle_date' | 'status'>;

export const formatDate = (text: string | null) => dateHelper.convert(calendarDay(text));

// Prizes without a date come last.
const timeOf = ({ raffle_date }: Draw) => Date.parse(raffle_date ?? '') || Number.MAX_SAFE_INTEGER;

/**
 * The list is copied first because sort works in place and the caller's array is read-only.
 */
export const earliestFirst = <Each extends Draw>(prizes: readonly Each[]) =>
  [...prizes].sort((a, b) => timeOf(a) - timeOf(b));

export function nextDraw(prizes: readonly Draw[]) {
  const awaiting = earliestFirst(prizes).filter(({ status }) => status === 'AWAITING_RAFFLE_DATE');
  if (!awaiting[0]?.raffle_date) return undefined;
  // With 3 prizes of which 2 await their draw the label is 'next', with all 3 waiting it is
  // 'first', and a lone prize gets 'single'.
  const kind = prizes.length === 1 ? 'single' : awaiting.length < prizes.length ? 'next' : 'first';
  return {
    label: translate(`screen.raffle_details.prizes.date_label.${kind}`),
    date: formatDate(awaiting[0].raffle_date),
  };
}

/** Returns the text on top of a prize's picture, for the given day (yyyy-MM-dd). */
export function overlayOf({ raffle_date, status }: Draw, today: string) {
  // The day outranks the status: a draw today reads as coming soon in both texts. On another day a
  // given prize reads as finished in both, while a status other than given or awaiting combines
  // the finished title with the coming soon description.
  const isToday = calendarDay(raffle_date) === today;
  if (!isToday && status === 'AWAITING_RAFFLE_DATE') return undefined;
  return {
    title: translate(`screen.raffle_details.prizes.labels.${isToday ? 'coming_soon' : 'finished'}.title`),
    description: translate(
      `screen.raffle_details.prizes.labels.${isToday || status !== 'GIVEN' ? 'coming_soon' : 'finished'}.description`,
    ),
  };
}

/** Compares only the digits, because tax numbers come with and without punctuation. An empty one never wins. */
export function resultOf(
  winners: readonly { document_no: string | null }[] | null,
  documentNo?: string | null,
): RaffleResult {
  // For example, '123.456-7' and '1234567' both become 1234567 and match.
  const digits = masks.onlyNumbers(documentNo ?? '');
  return digits && winners?.some(({ document_no }) => masks.onlyNumbers(document_no ?? '') === digits)
    ? 'winner'
    : 'lose';
}
