import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { SocialMediaProvider, useSocialMedia } from './SocialMediaProvider';

export const SocialMediaContainer = () => (
  <SocialMediaProvider>
    <Links />
  </SocialMediaProvider>
);

/** Up to this many links have room for their names. */
const MAX_LINKS_WITH_NAMES = 2;

function Links() {
  const { shimmerHide, list, onClick } = useSocialMedia();
  const links = list.flatMap(({ link, ...network }, index) => (link ? [{ ...network, link, index }] : []));

  if (!shimmerHide) {
    return (
      <Container px="t4">
        <Shimmer style={{ width: '100%', height: 40, borderRadius: 5 }} />
      </Container>
    );
  }
  if (!links.length) return null;
  return (
    <Container px="t4" gap="t2">
      <Text role="heading" fontSize="lg" fontWeight="700" color="gray.500" textAlign="center">
        screen.club_home.social_media
      </Text>
      <Container flexDirection="row" justifyContent="space-around">
        {links.map(({ title, icon, link, index }) => (
          <Touchable
            key={title}
            testID={`clubHomeSocialMedia_${index}`}
            accessibilityLabel={title}
            accessibilityRole="link"
            onPress={() => void onClick(link)}
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap="t2"
            minWidth={44}
            minHeight={44}
          >
            <AwesomeIcon type="brands" icon={icon} size="2xl" color="gray.500" />
            {links.length <= MAX_LINKS_WITH_NAMES && (
              <Text raw color="gray.500">
                {title}
              </Text>
            )}
          </Touchable>
        ))}
      </Container>
    </Container>
  );
}
