import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { ListItem, type ListItemProps } from '@/components/ListItem/ListItem';

/** An option in a sheet, with the radio button on the right. */
export const RadioRow = ({ checked, ...props }: ListItemProps & { checked: boolean }) => (
  <ListItem
    accessibilityRole="radio"
    aria-checked={checked}
    SuffixComponent={
      <AwesomeIcon
        icon={checked ? 'circle-dot' : 'circle'}
        type={checked ? 'solid' : 'regular'}
        color={checked ? 'client.secondary.backgroundColor' : 'gray.500'}
      />
    }
    {...props}
  />
);
