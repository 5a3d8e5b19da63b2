import type { ReactNode } from 'react';

import { type FontWeight, Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { JobPost } from './jobPost';
import { getJobPostSpecialties, getJobTypeLabel } from './jobPostTitle';

interface JobPostTitleTextProps extends Pick<
  TextProps,
  'accessibilityRole' | 'size' | 'lineHeight' | 'align' | 'numberOfLines'
> {
  readonly post: JobPost;
  readonly primaryColor?: string;
  readonly secondaryColor?: string;
  readonly primaryWeight?: FontWeight;
  readonly secondaryWeight?: FontWeight;
  readonly suffixContent?: ReactNode;
}

/** "3 Male Models for Lookbook" */
export function JobPostTitleText(props: JobPostTitleTextProps) {
  const { post, size, align, lineHeight = 1.3, numberOfLines, suffixContent } = props;
  const { colors } = useTheme();
  const primary = { color: props.primaryColor ?? colors.fg, weight: props.primaryWeight ?? 600 };
  return (
    <Text
      accessibilityRole={props.accessibilityRole}
      align={align}
      color={props.secondaryColor ?? colors.slightlyMuted}
      lineHeight={lineHeight}
      numberOfLines={numberOfLines}
      size={size}
      weight={props.secondaryWeight ?? 400}
    >
      <Text {...primary}>{getJobPostSpecialties(post)}</Text>
      {' for '}
      <Text {...primary}>{getJobTypeLabel(post.jobType)}</Text>
      {suffixContent}
    </Text>
  );
}
