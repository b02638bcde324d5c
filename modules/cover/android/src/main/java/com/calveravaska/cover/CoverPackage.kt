package com.calveravaska.cover

import android.app.Activity
import android.content.Context
import android.os.Build
import android.os.Bundle
import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

class CoverPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(Cover())
}

/** Keeps what a member reads out of the list of open apps. They may still take screenshots. */
private class Cover : ReactActivityLifecycleListener {
  override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
      activity.setRecentsScreenshotEnabled(false)
    }
  }

  /** Older phones take that picture as the app leaves the screen, and leave out only what is secret then. */
  override fun onPause(activity: Activity) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) {
      activity.window.addFlags(FLAG_SECURE)
    }
  }

  override fun onResume(activity: Activity) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) {
      activity.window.clearFlags(FLAG_SECURE)
    }
  }
}
