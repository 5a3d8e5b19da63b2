export { registerRootComponent as registerRoot } from 'expo';

// As on the phone, an icon beside a long text keeps its size.
const style = document.createElement('style');
style.textContent = 'svg { flex-shrink: 0 }';
document.head.append(style);
