package com.calveravaska.wallet

import android.app.Activity
import com.google.android.gms.pay.Pay
import com.google.android.gms.pay.PayApiAvailabilityStatus
import com.google.android.gms.pay.PayClient
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val SAVE_CARD = 4711

private class RefusedCardException(reason: String?) :
  CodedException("The wallet refused this card: ${reason ?: "it didn't say why"}")

/** Offers ID cards to the wallet of an Android phone. */
class WalletModule : Module() {
  private var saving: Promise? = null

  private val wallet: PayClient
    get() = Pay.getClient(appContext.reactContext ?: throw Exceptions.ReactContextLost())

  override fun definition() = ModuleDefinition {
    Name("WalletModule")

    AsyncFunction("canSaveIdCard") { promise: Promise ->
      wallet.getPayApiAvailabilityStatus(PayClient.RequestType.SAVE_PASSES)
        .addOnSuccessListener { status -> promise.resolve(status == PayApiAvailabilityStatus.AVAILABLE) }
        // A phone without the wallet's services.
        .addOnFailureListener { promise.resolve(false) }
    }

    AsyncFunction("saveIdCard") { card: String, promise: Promise ->
      val activity = appContext.throwingActivity
      // The wallet tells only of the newest card how it ended.
      saving?.resolve(false)
      saving = promise
      wallet.savePasses(card, activity, SAVE_CARD)
    }

    OnActivityResult { _, (requestCode, resultCode, data) ->
      if (requestCode == SAVE_CARD) {
        val promise = saving
        saving = null
        when (resultCode) {
          Activity.RESULT_OK -> promise?.resolve(true)
          Activity.RESULT_CANCELED -> promise?.resolve(false)
          else -> promise?.reject(RefusedCardException(data?.getStringExtra(PayClient.EXTRA_API_ERROR_MESSAGE)))
        }
      }
    }
  }
}
