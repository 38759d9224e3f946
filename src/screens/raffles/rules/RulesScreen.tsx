/*
 * Lists the main rules of a raffle as titled rows, followed by a link to the complete PDF. The
 * values come from the cached record, are turned into text by the wording helpers and go to
 * `RuleItem`, which leaves out rows without a value. Nothing is requested here, so the raffle must
 * have been loaded before this screen opens.
 */
import { RAFFLE_FRAGMENT } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { Container } from '@/components/Container/Container';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { device } from '@/platform/device';
import { translate, type TranslationKey } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { TextLink } from '../TextLink';
import { howToParticipate, registerNumber } from '../wording';

/** Apple and Google require a disclaimer that they aren't involved in a raffle. The browser version needs none. */
const disclaimers = {
  ios: 'screen.raffle.rules.apple_disclaimer',
  android: 'screen.raffle.rules.android_disclaimer',
} as const;

/** A summary of the rules. The raffle is read from the cache, where its own screen has put it. */
export function RulesScreen() {
  useModalHeader();
  const { params, navigate } = useNavigator<'raffle_rules'>();
  const raffle = useCachedRecord(RAFFLE_FRAGMENT, { __typename: 'Raffle', _id: params.raffle_id ?? '' });
  // The middle entry is a translated word, so joining the three with spaces reads like "start to
  // end".
  const period = [
    dateHelper.convert(raffle?.start_date),
    translate('screen.raffle.rules.to'),
    dateHelper.convert(raffle?.end_date),
  ];

  return (
    <ModalPage>
      <Text raw role="heading" fontSize="3xl" fontWeight="700" color="black" textAlign="center">
        {raffle?.title}
      </Text>
      <RuleItem title="screen.raffle.rules.participation_period" description={period.join(' ')} />
      <RuleItem
        title="screen.raffle.rules.authorization_number"
        description={registerNumber(raffle?.register_number)}
      />
      <RuleItem title="screen.raffle.rules.max_numbers_per_person" description={raffle?.max_numbers_per_person} />
      <RuleItem title="screen.raffle.rules.max_numbers_per_order" description={raffle?.max_numbers_per_coupon} />
      <RuleItem title="screen.raffle.rules.how_to_participate.title" description={raffle && howToParticipate(raffle)} />
      <RuleItem description={device.os && translate(disclaimers[device.os])} />
      <TextLink onPress={() => navigate('raffle_rules_web_view', { url: raffle?.rules_url ?? '' })}>
        screen.raffle.rules.open_pdf_rules
      </TextLink>
    </ModalPage>
  );
}

/**
 * Returns null for an empty description, so callers can pass a missing value without checking it
 * first. That covers a rule type without a text and a platform without a disclaimer. A limit of 0
 * is left out as well. The title is a translation key, while the description is finished text and
 * therefore `raw`.
 */
const RuleItem = ({ title, description }: { title?: TranslationKey; description?: string | number | null }) =>
  description ? (
    <Container gap="t1/2">
      {title && (
        <Text fontSize="md" fontWeight="600" color="black">
          {title}
        </Text>
      )}
      <Text raw fontSize="md" color="gray.600">
        {String(description)}
      </Text>
    </Container>
  ) : null;
