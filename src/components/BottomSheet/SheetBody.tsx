import type { ReactNode } from 'react';
import { Text } from '@/components/Text/Text';

/** Everything below a sheet's header: an optional introduction and the content. */
export const SheetBody = ({ description, children }: { description?: string; children?: ReactNode }) => (
  <>
    {description && (
      <Text fontSize="lg" fontWeight="600" mb="t6">
        {description}
      </Text>
    )}
    {children}
  </>
);
