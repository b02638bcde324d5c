import { readFileSync } from 'node:fs';
import ownConfig from '../../app.config.js';

const { name, android } = ownConfig({ config: JSON.parse(readFileSync('app.json', 'utf8')).expo });
const color = android.adaptiveIcon.backgroundColor;

/** After this time without the app, the page offers to try again. */
const LONG = '20s';

// On a slow connection, the code takes seconds to load. Until then, the page shows the app's name, and if
// some of it never arrives, only this page can offer another try. During a sign-out, which loads the app anew, the old
// page takes no presses, and says why.
export const openingStyle = `<style>
body{background:#fdfaf8}
body[inert] #root{opacity:.5;transition:opacity .3s .3s}
body[inert]:after{content:"Signing you out…";position:fixed;inset:0 0 auto;padding:15px;background:${color};text-align:center;font:1.125rem/1.5 Sarabun-Regular,sans-serif;color:#fff;visibility:hidden;animation:late 0s .3s forwards}
body[inert]:lang(es):after{content:"Cerrando su sesión…"}
.opening{margin:auto;padding:0 20px;position:relative;text-align:center;color:${color}}
.opening h1{margin:0;font:bold 2.75rem/1.3 Georgia,serif}
.opening :is(div,p){position:absolute;inset:100% 0 auto;margin:0;padding:0 20px;font:1.125rem/1.5 sans-serif}
.opening div{visibility:hidden;animation:late 0s ${LONG} forwards}
body:not(.blocked) .opening p,.blocked .opening div{display:none}
.opening a{display:inline-block;padding:10px 0;color:inherit}
@keyframes late{to{visibility:visible}}
</style>`;

export const openingPage = `<main class="opening"><h1>${name}</h1><div>
No connection? <a href="">Try again</a><br>
<span lang="es">¿Sin conexión? <a href="">Intentar de nuevo</a></span></div><p>
Your browser blocks cookies, and nobody can sign in without them. Allow them in its settings.<br><a href="">Try again</a><br>
<span lang="es">Su navegador bloquea las cookies, y sin ellas nadie puede iniciar sesión. Permítalas en la configuración.<br><a href="">Intentar de nuevo</a></span></p></main>`;
