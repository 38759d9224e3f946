/*
 * Shows steps as swipeable pages with dots below, or a placeholder while there is nothing to show
 * yet. The outer component puts the steps, the button settings and a ref to the pager into the
 * context; the inner ones read them from there. A swipe or a button moves the pager, which reports
 * its position, and the dots follow that.
 */
import { useRef, useState } from 'react';
import { Container } from '@/components/Container/Container';
import { CustomStatusBar } from '@/components/CustomStatusBar/CustomStatusBar';
import { Pager, type PagerHandle, type PagerProps } from '@/components/Pager/Pager';
import { Dots } from './Dots';
import { Shimmer } from './Shimmer';
import { StepPage } from './StepPage';
import { SwiperProvider, useSwiper, type Step } from './SwiperProvider';

type SwiperProps = Pick<PagerProps, 'from'> & {
  steps: Step[];
  loading?: boolean;
  /** Shown on every page but the last. */
  nextButton?: boolean;
  skipAllButton?: boolean;
};

/** The steps of a tutorial, one per page. */
export function Swiper({ steps, loading, nextButton, skipAllButton, ...rest }: SwiperProps) {
  // Created here, above the provider, so that the context's functions and the dots drive the same
  // pager.
  const swiperRef = useRef<PagerHandle>(null);
  return (
    <SwiperProvider {...{ steps, loading, nextButton, skipAllButton, swiperRef }}>
      <CustomStatusBar backgroundColor="white" />
      <SwiperView {...rest} />
    </SwiperProvider>
  );
}

function SwiperView(props: Pick<PagerProps, 'from'>) {
  const { steps, loading } = useSwiper();
  // An empty list keeps the placeholder even after the pause has ended.
  return loading || !steps.length ? <Shimmer /> : <Steps {...props} />;
}

/** Remounted after each placeholder, so that pages and dots start from the first step again. */
function Steps({ from = 0 }: Pick<PagerProps, 'from'>) {
  const { steps, swiperRef } = useSwiper();
  // Holds a whole index, though the pager can report fractions on the way: 0.4 leaves the first
  // dot selected, 0.6 selects the second.
  const [current, setCurrent] = useState(from);
  return (
    <Container flex={1} bg="white">
      <Pager
        ref={swiperRef}
        from={from}
        pages={steps.map((step, index) => (
          <StepPage key={index} step={step} index={index} />
        ))}
        onMove={(position) => setCurrent(Math.round(position))}
        style={{ flex: 1 }}
      />
      <Dots
        titles={steps.map(({ title }) => title)}
        current={current}
        onPress={(page) => swiperRef.current?.show(page)}
      />
    </Container>
  );
}
