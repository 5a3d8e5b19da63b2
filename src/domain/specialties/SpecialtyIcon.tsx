import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen';
import { BriefcaseIcon } from 'phosphor-react-native/src/icons/Briefcase';
import { CameraIcon } from 'phosphor-react-native/src/icons/Camera';
import { CoatHangerIcon } from 'phosphor-react-native/src/icons/CoatHanger';
import { DressIcon } from 'phosphor-react-native/src/icons/Dress';
import { HairDryerIcon } from 'phosphor-react-native/src/icons/HairDryer';
import { HandbagIcon } from 'phosphor-react-native/src/icons/Handbag';
import { IdentificationBadgeIcon } from 'phosphor-react-native/src/icons/IdentificationBadge';
import { LightbulbIcon } from 'phosphor-react-native/src/icons/Lightbulb';
import { MagicWandIcon } from 'phosphor-react-native/src/icons/MagicWand';
import { NotePencilIcon } from 'phosphor-react-native/src/icons/NotePencil';
import { PersonIcon } from 'phosphor-react-native/src/icons/Person';
import { TagIcon } from 'phosphor-react-native/src/icons/Tag';

import { getOwn } from '@/core/store/keyedRecord';
import { MakeupIcon } from '@/ui/icons/MakeupIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';

import {
  getTopRepSpecialtyOptions,
  PUBLICATION_EDITOR_SPECIALTY,
  PUBLICATION_SPECIALTY,
} from './specialties';

interface SpecialtyIconProps {
  readonly specialtyName: string;
  readonly size: number;
}

const VIOLET = '#b780ff';
const CYAN = '#4ae5f5';
/** These drawings fill their box, and look as big as the others when they are drawn smaller. */
const LARGE = 0.8;
const FILLED_BOX = { viewBox: '20 20 216 216' };

const agency = { Drawing: IdentificationBadgeIcon, scale: 1 };
const brand = { Drawing: TagIcon, scale: 1 };
const business = { Drawing: BriefcaseIcon, scale: 1 };
const publication = { Drawing: BookOpenIcon, scale: 1 };

const drawings = {
  Photographer: { Drawing: CameraIcon, scale: LARGE },
  Model: { Drawing: PersonIcon, scale: 1 },
  'Makeup Artist': { Drawing: MakeupIcon, scale: LARGE },
  'Hair Stylist': { Drawing: HairDryerIcon, scale: LARGE },
  'Wardrobe Stylist': { Drawing: CoatHangerIcon, scale: 1 },
  'Fashion Designer': { Drawing: DressIcon, scale: 1 },
  'Accessory Designer': { Drawing: HandbagIcon, scale: 1 },
  Retoucher: { Drawing: MagicWandIcon, scale: 1 },
  'Creative Director': { Drawing: LightbulbIcon, scale: 1 },
  [PUBLICATION_SPECIALTY]: publication,
  [PUBLICATION_EDITOR_SPECIALTY]: { Drawing: NotePencilIcon, scale: 1 },
  Agency: agency,
  'Agency Director': agency,
  'Agency Rep': agency,
  Brand: brand,
  Business: business,
};

/** What stands for a trade beside its name. */
export function SpecialtyIcon({ specialtyName, size }: SpecialtyIconProps) {
  const found =
    getOwn<typeof agency | (typeof drawings)['Makeup Artist']>(drawings, specialtyName) ??
    getRelatedDrawing(specialtyName);
  if (!found) return <ProfileIcon color={VIOLET} size={size * LARGE} />;

  const { Drawing, scale } = found;
  return (
    <Drawing
      color={VIOLET}
      duotoneColor={CYAN}
      duotoneOpacity={0.35}
      size={size * scale}
      weight="duotone"
      {...(scale === LARGE && FILLED_BOX)}
    />
  );
}

function getRelatedDrawing(specialtyName: string) {
  if (getTopRepSpecialtyOptions().some(({ value }) => value === specialtyName)) return business;
  if (specialtyName.startsWith('Agency ')) return agency;
  if (specialtyName.startsWith('Brand ')) return brand;
  if (specialtyName.startsWith('Publication ')) return publication;
  return null;
}
