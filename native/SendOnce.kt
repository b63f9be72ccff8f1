package com.zelvo.zvhm

import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When a connection breaks before the answer, the phone's client would send a request again by itself, and a backend
 * might do a second time what it has already done. What the user submits bears a key: that is sent once.
 */
object SendOnce : Interceptor {
  fun install(context: Context) {
    val stored = OkHttpClientProvider.createClientBuilder(context).build().cache
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .cache(stored)
        .addInterceptor(this)
        .addNetworkInterceptor(StoreOwnAnswers)
        .build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || request.header("Idempotency-Key") == null) return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val content: RequestBody) : RequestBody() {
    override fun isOneShot() = true

    override fun contentType() = content.contentType()

    override fun contentLength() = content.contentLength()

    override fun writeTo(sink: BufferedSink) = content.writeTo(sink)
  }
}

/** The phone keeps answers to the app's own requests only: private pictures and contracts come by the same client. */
private object StoreOwnAnswers : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val answer = chain.proceed(chain.request())
    if (chain.request().header("app") != null) return answer
    return answer.newBuilder().header("Cache-Control", "no-store").build()
  }
}
