import { readFileSync } from 'node:fs';
import ownConfig from '../../app.config.js';

const { name, android } = ownConfig({ config: JSON.parse(readFileSync('app.json', 'utf8')).expo });
const color = android.adaptiveIcon.backgroundColor;

/** When somebody who sees only the name needs a way on. */
const LONG = '20s';

// On a slow line the code takes seconds: until it draws, the page says whose it is. Where some of it never comes, nothing
// but this page is there to offer another try.
export const openingStyle = `<style>
body{background:#fdfaf8}
.opening{margin:auto;padding:0 20px;position:relative;text-align:center;color:${color}}
.opening h1{margin:0;font:bold 2.75rem/1.3 Georgia,serif}
.opening div{position:absolute;inset:100% 0 auto;font:1.125rem/1.5 sans-serif;visibility:hidden;animation:late 0s ${LONG} forwards}
.opening a{display:inline-block;padding:10px 0;color:inherit}
@keyframes late{to{visibility:visible}}
</style>`;

export const openingPage = `<main class="opening"><h1>${name}</h1><div>
No connection? <a href="">Try again</a><br>
<span lang="es">¿Sin conexión? <a href="">Intentar de nuevo</a></span></div></main>`;
