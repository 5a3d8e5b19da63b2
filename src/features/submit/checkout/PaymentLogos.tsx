import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect, Text as SvgText } from 'react-native-svg';

interface LogoProps {
  readonly width?: number;
  readonly height?: number;
}

/** The ways to pay. */
export function PaymentLogos() {
  const hasApplePay = 'ApplePaySession' in globalThis;
  return (
    <View style={styles.row}>
      {hasApplePay ? <ApplePayLogo width={52} /> : null}
      <PayPalLogo />
      <VisaLogo />
      <MasterCardLogo />
      {hasApplePay ? null : <AmexLogo />}
    </View>
  );
}

export function MasterCardLogo(props: LogoProps) {
  return (
    <Card {...props} bg="#16366f">
      <Circle cx={310} cy={250} fill="#d9222a" r={150} />
      <Circle cx={470} cy={250} fill="#ee9f2d" r={150} />
      <Path d="M390 123a150 150 0 0 1 0 254a150 150 0 0 1 0-254" fill="#f06022" />
    </Card>
  );
}

const VisaLogo = (props: LogoProps) => (
  <Card {...props} bg="#0e4595">
    <Name color="#fff" size={210}>
      VISA
    </Name>
  </Card>
);

const AmexLogo = (props: LogoProps) => (
  <Card {...props} bg="#2557d6">
    <Name color="#fff" size={200}>
      AMEX
    </Name>
  </Card>
);

const PayPalLogo = (props: LogoProps) => (
  <Card {...props} bg="#fff">
    <Name color="#003087" size={170}>
      PayPal
    </Name>
  </Card>
);

function ApplePayLogo({ width = 50, height }: LogoProps) {
  return (
    <Svg height={height ?? (width * 106) / 166} viewBox="0 0 166 106" width={width}>
      <Rect fill="#fff" height={100} rx={14} stroke="#000" strokeWidth={4} width={160} x={3} y={3} />
      <SvgText fill="#000" fontSize={38} fontWeight="600" textAnchor="middle" x={83} y={66}>
        Apple Pay
      </SvgText>
    </Svg>
  );
}

interface CardProps extends LogoProps {
  readonly bg: string;
  readonly children: ReactNode;
}

function Card({ width = 50, height, bg, children }: CardProps) {
  return (
    <View style={styles.card}>
      <Svg height={height ?? (width * 500) / 780} viewBox="0 0 780 500" width={width}>
        <Rect fill={bg} height={500} width={780} />
        {children}
      </Svg>
    </View>
  );
}

interface NameProps {
  readonly color: string;
  readonly size: number;
  readonly children: string;
}

function Name({ color, size, children }: NameProps) {
  return (
    <SvgText
      fill={color}
      fontSize={size}
      fontStyle="italic"
      fontWeight="800"
      textAnchor="middle"
      x={390}
      y={250 + size * 0.36}
    >
      {children}
    </SvgText>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 4 },
  card: { borderRadius: 2, overflow: 'hidden' },
});
