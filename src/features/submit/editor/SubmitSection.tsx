import { Box, type BoxProps, Center } from '@/ui/theme/Box';

/** The frame of each section of the editor. What it is given lies over its inner box. */
export function SubmitSection({ _nonmobile, ...props }: BoxProps) {
  return (
    <Center>
      <Box maxWidth={850} px={15} width="100%" {...props} _nonmobile={{ px: 30, ..._nonmobile }} />
    </Center>
  );
}
