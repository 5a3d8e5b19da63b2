/** The outline of the service's mark on a field of 24 by 24: nine leaning rays and a round hole. */
export const BURST_PATH =
  'M12.57 0.31L15.13 0.73L13.92 6.74L19.95 3.42L21.65 5.38L16.85 9.2L23.61 10.53L23.65 13.13L17.51 12.97L21.83 18.34L20.2 20.35L15.6 16.29L15.46 23.18L12.91 23.66L12 17.6L7.47 22.79L5.2 21.52L8.4 16.29L1.59 17.35L0.67 14.92L6.49 12.97L0.59 9.41L1.44 6.96L7.15 9.2L4.93 2.68L7.15 1.35L10.08 6.74ZM14.7 12a2.7 2.7 0 1 0-5.4 0a2.7 2.7 0 1 0 5.4 0Z';

/** From the accent colours' blue to their violet. */
export const BURST_GRADIENT = ['#0085ff', '#d14dff'] as const;
