import type { ProfileEmail } from '@/domain/profile/profile';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Fact } from './Fact';

interface EmailDisplayProps {
  readonly emails: readonly ProfileEmail[];
  /** The one that will be used from now on; it may be the other profile's. */
  readonly defaultEmail: ProfileEmail | null;
  readonly onChangeDefault: (email: ProfileEmail) => void;
}

/** Chooses the kept profile's default address; the one in use so far is bold. */
export function EmailDisplay({ emails, defaultEmail, onChangeDefault }: EmailDisplayProps) {
  const { colors } = useTheme();
  if (emails.length === 0) return <Fact />;
  return (
    <RadioSelect
      onChange={(id) => {
        const email = emails.find((one) => one.id === id);
        if (email) onChangeDefault(email);
      }}
      options={emails.map(({ id, email, isDefault }) => ({
        value: id,
        label: (
          <Text color={isDefault ? colors.fg : colors.semiMuted} size={14} weight={isDefault ? 600 : 400}>
            {email}
          </Text>
        ),
      }))}
      radioSize={18}
      textSize={14}
      value={defaultEmail?.id ?? null}
      wrapOption
    />
  );
}
