/*
 * Draws one push message as a list row, and the placeholder rows that stand in while messages
 * load. A message with an `appAction` becomes a pressable row with a caret that runs the action;
 * without one it is plain text. Both variants share the same text block and row layout.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useActionLink } from '@/hooks/useActionLink';
import type { PushMessage } from '@/state/notifications/NotificationsContext';
import { dateHelper } from '@/utils/dateHelper';

const row = { flexDirection: 'row', alignItems: 'center', py: 't4' } as const;

/**
 * Title, body and date are `raw` because they are ready-made text, not translation keys. `read`
 * only dims the title and the caret.
 */
export function NotificationItem({ message: { title, body, read, createdAt, appAction } }: { message: PushMessage }) {
  const openAction = useActionLink();
  const texts = (
    <Container flex={1} gap="t1">
      <Text raw fontWeight="600" color={read ? 'gray.600' : 'gray.800'}>
        {title}
      </Text>
      <Text raw color="gray.600">
        {body}
      </Text>
      <Text raw fontSize="xs" color="gray.600">
        {dateHelper.convert(createdAt, undefined, 'dd MMM')}
      </Text>
    </Container>
  );

  // The plain row has a right padding of 26, the width of the caret column, so texts wrap at the
  // same place in both variants.
  return (
    <>
      {appAction ? (
        <Touchable {...row} accessibilityLabel={undefined} onPress={() => openAction(appAction)}>
          {texts}
          <Container width={26} alignItems="flex-end">
            <AwesomeIcon icon="caret-right" size="xl" color={read ? 'gray.400' : 'client.secondary.backgroundColor'} />
          </Container>
        </Touchable>
      ) : (
        <Container {...row} pr={26}>
          {texts}
        </Container>
      )}
      <Separator color="gray.300" />
    </>
  );
}

/**
 * Returns an array of four rows, which is why each needs a key.
 */
export const NotificationShimmerItem = () =>
  [0, 1, 2, 3].map((index) => (
    <Container key={index}>
      <Container {...row}>
        <Container flex={1} gap="t3">
          <Shimmer width={240} height={18} />
          <Shimmer width={160} height={18} />
        </Container>
        <Shimmer width={12} height={24} />
      </Container>
      <Separator color="gray.300" />
    </Container>
  ));
